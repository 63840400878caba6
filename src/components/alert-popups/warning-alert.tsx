import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

import { PopupSheet } from './popup-sheet';
import type { PopupProps } from './types';

/** A booking, or a checklist of one, that waits for the host. */
export const WarningAlert = ({ handleActionClick, handleCloseClick, ...popup }: PopupProps) => (
  <PopupSheet
    {...popup}
    height={300}
    colour={theme['color-text-warning']}
    heading={popup.data.main_text}
    headingStyle={typography.title1TintedWarning}
    text={popup.data.sub_text}
    onPress={() => handleActionClick()}
    onClose={handleCloseClick}
  />
);
