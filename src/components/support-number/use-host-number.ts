import { useAppSelector } from '@/core/store/hooks';

/** The number under which the host is registered, with the calling prefix of its country. */
export function useHostNumber() {
  const { phone = '', phone_e164 } = useAppSelector(({ User }) => User.info);
  const prefix = phone_e164?.prefix ?? '';
  return { phone, prefix, written: [prefix, phone].filter(Boolean).join(' ') };
}
