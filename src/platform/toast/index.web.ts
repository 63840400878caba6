/*
 * Sends short notices down the same path as ordinary messages.
 */
import { messages, showPlain } from './messages';
import type { Toasts } from './types';

export const toast: Toasts = { ...messages, showShort: showPlain };
