/*
 * Shows short notices as Android's own toasts, and elsewhere through the listeners of `messages`.
 */
import { Platform, ToastAndroid } from 'react-native';

import { messages, showPlain } from './messages';
import type { Toasts } from './types';

export const toast: Toasts = {
  ...messages,
  showShort: (text) =>
    Platform.OS === 'android' ? ToastAndroid.show(text, ToastAndroid.SHORT) : showPlain(text),
};
