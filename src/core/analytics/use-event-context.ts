import { useAppSelector } from '@/core/store/hooks';
import { device } from '@/platform/device';

/** Who and where a visitor is, which the events from before the sign-in carry. */
export const useEventContext = () => ({
  device_id: device.uniqueId,
  city: useAppSelector(({ UserLocale }) => UserLocale.userSelectedLocale.APP_CITY),
  locale: useAppSelector(({ Locale }) => Locale.locale),
});
