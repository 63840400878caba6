import { id, record, text, type Read } from '@/core/api/read';

/** The signed-in user, as the main API's user calls give it. */
export const hostUser = record({
  user_id: id,
  auth_token: text,
  name: text,
  email: text,
  /** The national number; its calling prefix stands in `phone_e164`. */
  phone: text,
  phone_e164: record({ prefix: text }),
  avatar_url: text,
  city: text,
  gender: text,
});

export type HostUser = Read<typeof hostUser>;

/** What the service API sets up for the user: the chat user, above all. */
export interface AppConfiguration {
  sendbird_participant_id?: string;
  user?: { name?: string };
  [field: string]: unknown;
}
