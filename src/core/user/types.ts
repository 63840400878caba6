/** The signed-in user, as the main API's user calls give it. */
export interface HostUser {
  user_id?: number | string;
  auth_token?: string;
  name?: string;
  email?: string;
  phone?: string;
  avatar_url?: string;
  city?: string;
  gender?: string;
}

/** What the service API sets up for the user: the chat user, above all. */
export interface AppConfiguration {
  sendbird_participant_id?: string;
  user?: { name?: string };
  [field: string]: unknown;
}
