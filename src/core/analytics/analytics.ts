import type { HostUser } from '@/core/user/types';

export type EventProperties = Record<string, unknown>;

/** What a new host agrees to receive; it travels with the identity only. */
interface MessagingOptIns {
  'MSG-whatsapp'?: boolean;
  'MSG-email'?: boolean;
  'MSG-push'?: boolean;
  'MSG-sms'?: boolean;
}

/** None of these ever fails towards its caller, and none needs to be waited for. */

export const setup = async (): Promise<{ enabled: boolean }> => ({ enabled: false });

/** An event on the main channel. */
export function track(_event: string, _props?: EventProperties): void {}

/** An event on the second channel. */
export function trackCT(_event: string, _props: EventProperties = {}): void {}

/** A view of a screen. */
export function screen(_name?: string, _params?: object): void {}

/** An answer of one of the APIs. */
export function trackApi(_screenName: string, _data?: object): void {}

/** Who the host is: everything comes from the user record. */
export function identify(_userId: string, _user: HostUser & MessagingOptIns): void {}

/** Forgets who the host was. */
export function reset(): void {}
