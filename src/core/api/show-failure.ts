import { tell } from '@/core/alerts/tell';

import type { ApiError } from './types';

/** Tells the host in the server's words, else in general ones, why a request came to nothing. */
export const showFailure = (failure?: ApiError | null) =>
  tell('Error Occurred', failure?.message || failure?.msg || 'Some error occured. Try again later');
