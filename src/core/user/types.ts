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
