import { alerts } from '@/platform/alerts';
import { translate } from '@/translations/translate';

import type { ApiError } from './types';

/** Tells the host in the server's words, else in general ones, why a request came to nothing. */
export function showFailure(failure?: ApiError | null) {
  alerts.show({
    title: 'Error Occurred',
    message: failure?.message || failure?.msg || 'Some error occured. Try again later',
    buttons: [{ text: translate('common', 'ok') }],
  });
}
