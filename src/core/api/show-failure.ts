import { tell } from '@/core/alerts/tell';

import { wordsOf } from './response';
import type { ApiError } from './types';

/** Tells the host in the server's words, else in general ones, why a request came to nothing. */
export function showFailure(failure?: ApiError | null) {
  const { message, msg } = wordsOf(failure);
  tell('Error Occurred', message || msg || 'Some error occured. Try again later');
}
