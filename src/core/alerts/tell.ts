import { alerts } from '@/platform/alerts';
import { translate } from '@/translations/translate';

/** An alert that only has to be read. */
export const tell = (title: string, message?: string) =>
  alerts.show({ title, message, buttons: [{ text: translate('common', 'ok') }] });
