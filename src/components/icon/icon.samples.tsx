/*
 * Samples of the icon: one page with each icon above its name, and one with different sizes and
 * colours.
 */
import { Text, View } from 'react-native';

import type { Samples } from '@/components/samples';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

import { Icon, type IconName } from './icon';
import { iconPaths } from './icon-paths';

/**
 * The first page is built from the keys of the path table, so a new icon turns up there by itself.
 * The cast is needed because Object.keys returns plain strings.
 */
export const iconSamples: Samples = {
  'All icons': () => (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap' }}>
      {Object.keys(iconPaths).map((name) => (
        <View key={name} style={{ width: 88, padding: 8, alignItems: 'center', gap: 4 }}>
          <Icon name={name as IconName} />
          <Text style={[typography.captionSecondary, { textAlign: 'center' }]}>{name}</Text>
        </View>
      ))}
    </View>
  ),
  'Sizes and colours': () => (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 16 }}>
      <Icon name="alert-circle-outline" size={16} />
      <Icon name="alert-circle-outline" color={theme['color-text-error']} />
      <Icon name="alert-circle-outline" size={48} color={theme['color-icon-primary']} />
    </View>
  ),
};
