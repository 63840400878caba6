import { error } from '@/core/api/response';
import type { ApiError } from '@/core/api/types';
import { alerts } from '@/platform/alerts';
import type { AlertButton } from '@/platform/alerts/types';
import { translate } from '@/translations/translate';

/** Tells the host why he isn't let in. */
export function showRefusal(failure: unknown, defaultMessage: string, buttons?: AlertButton[]) {
  const { title, msg } = error(failure as ApiError, defaultMessage);
  alerts.show({
    title,
    message: msg,
    buttons: buttons ?? [{ text: translate('common', 'ok') }],
  });
}
