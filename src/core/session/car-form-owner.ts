import { keyValueStore } from '@/core/storage/key-value-store';
import type { HostUser } from '@/core/user/types';

const OWNER = 'car_form_owner';
const donePages = ['fp1Submitted', 'fp2Submitted', 'fp3Submitted'];

/**
 * Which pages of the car form are done outlives a sign-out, so that the host comes back to where he
 * left. Another host begins at the first page.
 */
export async function claimCarForm({ user_id }: HostUser) {
  if (!user_id) return;
  const owner = await keyValueStore.get(OWNER);
  if (owner === String(user_id)) return;
  if (owner) await keyValueStore.multiRemove(donePages);
  await keyValueStore.set(OWNER, String(user_id));
}
