import { PARAMS } from '@/core/api/params';
import type { HostUser } from '@/core/user/types';

/** What a host agrees to receive. One who has just signed up agrees to all of it. */
interface MessagingOptIns {
  'MSG-whatsapp'?: boolean;
  'MSG-email'?: boolean;
  'MSG-push'?: boolean;
  'MSG-sms'?: boolean;
}

export type Identity = HostUser & MessagingOptIns;

const allOptIns: MessagingOptIns = {
  'MSG-whatsapp': true,
  'MSG-email': true,
  'MSG-push': true,
  'MSG-sms': true,
};

export function identityOf(user: Identity): Record<string, unknown> {
  const id = String(user.user_id ?? '');
  return {
    user_id: id,
    id,
    phone: user.phone,
    email: user.email,
    name: user.name,
    city: user.city,
    gender: user.gender,
    device: PARAMS.device_id,
    device_id: PARAMS.device_id,
    ...(user['MSG-whatsapp'] && allOptIns),
  };
}

/** The names that the iPhone's analytics services know the fields by. */
const iosNames: Record<string, readonly string[]> = {
  email: ['Email'],
  countryIsoCode: ['country_iso_code'],
  device: ['device_id'],
  gender: ['gender', 'Gender'],
  name: ['Name', 'username'],
  user_id: ['VLUserId', 'Identity', 'User ID'],
  phone: ['Phone'],
};

const keyValueMapping = (key: string, value: unknown) =>
  (iosNames[key] ?? [key]).map((name) => [name, value] as const);

export const iosIdentityOf = (user: Identity) =>
  Object.fromEntries(
    Object.entries(identityOf(user)).flatMap(([key, value]) => keyValueMapping(key, value)),
  );
