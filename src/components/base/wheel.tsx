import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';

import { theme } from '@/theme/theme';
import { translate } from '@/translations/translate';

/** Turns while something is on its way. */
export const Wheel = (props: ActivityIndicatorProps) => (
  <ActivityIndicator
    color={theme['color-highlight-progressbar']}
    accessibilityLabel={translate('own', 'loading')}
    {...props}
  />
);
