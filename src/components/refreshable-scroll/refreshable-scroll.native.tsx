import { RefreshControl, ScrollView } from 'react-native';

import { theme } from '@/theme/theme';

import type { RefreshableScrollProps } from './types';

const colour = theme['color-highlight-progressbar'];

/** A page that a host can pull down to load it again. */
export const RefreshableScroll = ({ refreshing, onRefresh, children }: RefreshableScrollProps) => (
  <ScrollView
    contentContainerStyle={{ flexGrow: 1 }}
    refreshControl={
      <RefreshControl
        refreshing={refreshing}
        onRefresh={onRefresh}
        tintColor={colour}
        colors={[colour]}
      />
    }
  >
    {children}
  </ScrollView>
);
