import { tell } from '@/core/alerts/tell';
import { error } from '@/core/api/response';
import type { ApiError } from '@/core/api/types';

/** Tells the host why he isn't let in. */
export function showRefusal(failure: unknown, defaultMessage: string) {
  const { title, msg } = error(failure as ApiError, defaultMessage);
  tell(title, msg);
}
