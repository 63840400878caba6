/*
 * Shows alerts with React Native's own dialog, dismissable unless the caller says otherwise.
 */
import { Alert } from 'react-native';

import type { Alerts } from './types';

export const alerts: Alerts = {
  show: ({ title, message, buttons, dismissable = true }) =>
    Alert.alert(title, message, buttons, { cancelable: dismissable }),
};
