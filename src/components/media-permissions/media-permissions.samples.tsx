/*
 * Shows the camera question as the app puts it, and the settings button alone for a refusal.
 */
import type { Samples } from '@/components/samples';

import { CameraPermission } from './camera-permission';
import { SettingsButton } from './settings-button';

export const mediaPermissionsSamples: Samples = {
  'CameraPermission asks your browser': () => <CameraPermission />,
  Refused: () => <SettingsButton title="Enable Gallery Access" />,
};
