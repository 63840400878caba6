import { actionModalSamples } from '@/components/action-modal/action-modal.samples';
import { buttonSamples } from '@/components/base/button.samples';
import { iconSamples } from '@/components/icon/icon.samples';
import type { Samples } from '@/components/samples';

export const widgets: Record<string, Samples> = {
  ActionModal: actionModalSamples,
  Button: buttonSamples,
  Icon: iconSamples,
};
