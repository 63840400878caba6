/*
 * Draws a browser's arrow buttons over a row of cards, each only while there is more on its side.
 * A press just reports the direction; the row that owns the offset does the scrolling.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { IconButton } from '@/components/base/icon-button';
import { theme } from '@/theme/theme';
import { translate } from '@/translations/translate';

import type { RowArrowsProps } from './row-arrows-props';

/** A mouse can't push a row aside: it gets a button at each side where there is more. */
export function RowArrows({ hasEarlier, hasMore, onMove }: RowArrowsProps) {
  // Read once, on the first render: a mouse connected later brings no arrows until the component
  // mounts again.
  const [hasMouse] = useState(() => matchMedia('(hover: hover) and (pointer: fine)').matches);
  if (!hasMouse) return null;
  return (
    <>
      {hasEarlier && (
        <IconButton
          icon="chevron-left"
          label={translate('own', 'earlier')}
          onPress={() => onMove(-1)}
          style={[styles.arrow, { start: 4 }]}
        />
      )}
      {hasMore && (
        <IconButton
          icon="chevron-right"
          label={translate('own', 'more')}
          onPress={() => onMove(1)}
          style={[styles.arrow, { end: 4 }]}
        />
      )}
    </>
  );
}

/**
 * No side is set here, because each button adds its own `start` or `end`, which change places when
 * reading goes from right to left.
 */
const styles = StyleSheet.create({
  arrow: {
    position: 'absolute',
    top: '50%',
    marginTop: -28,
    borderRadius: 22,
    backgroundColor: theme['color-background-white'],
    boxShadow: '0px 1px 6px rgba(0, 0, 0, .25)',
  },
});
