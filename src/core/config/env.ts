/** What the developer menu changed; empty in editions without that menu. */
export interface DeveloperOverride {
  SERVICE_API_HOST?: string;
  VL_API_HOST?: string;
  hideEventNotifications?: boolean;
}

export const env: DeveloperOverride = {};
