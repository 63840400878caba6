import { useAppSelector } from '@/core/store/hooks';
import { device } from '@/platform/device';

/** What many events of signing in carry. */
export const useEventContext = () => ({
  device_id: device.uniqueId,
  city: useAppSelector(({ UserLocale }) => UserLocale.userSelectedLocale.APP_CITY),
  locale: useAppSelector(({ Locale }) => Locale.locale),
});
