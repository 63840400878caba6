import { useAppSelector } from '@/core/store/hooks';
import { isolated } from '@/core/utils/isolated';

/** The number under which the host is registered, with the calling prefix of its country. */
export function useHostNumber() {
  const { phone = '', phone_e164 } = useAppSelector(({ User }) => User.info);
  const prefix = phone_e164?.prefix ?? '';
  // a line doesn't end within a number
  const number = [prefix, phone].filter(Boolean).join('\u00A0');
  return { phone, prefix, written: number && isolated(number) };
}
