import { sameId } from '@/core/api/read';
import type { RootState } from '@/core/store/store';

/** For what writes after it has waited: tells whether the host for whom it began is still there. */
export function followHostOf(getState: () => RootState) {
  const { user_id } = getState().User.info;
  return () => sameId(getState().User.info.user_id, user_id);
}
