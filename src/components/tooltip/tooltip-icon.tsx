/*
 * Draws an icon that opens a bubble of text next to itself. A press is tracked, then the icon is
 * measured in the window, and the place worked out from that is stored. This place is the only
 * state: the sheet is visible while there is one, and dismissing it clears it.
 */
import { useRef, useState } from 'react';
import { Image, Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Sheet } from '@/components/sheet/sheet';
import { track } from '@/core/analytics/analytics';
import { layoutDirection } from '@/platform/layout-direction';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

interface Props {
  /** The address of a picture; without one the usual sign for information. */
  icon?: string;
  text: string;
  size: number;
  leftMargin?: number;
  /** What the hint explains, for analytics. */
  labelFor?: string;
}

const BUBBLE = 260;
/**
 * The side of the square that takes presses, however small the icon in it is.
 */
const TARGET = 44;
const GAP = 8;

/** A small icon that explains what stands beside it, in a bubble above. */
export function TooltipIcon({ icon, text, size, leftMargin = 3, labelFor = '' }: Props) {
  const target = useRef<View>(null);
  const window = useWindowDimensions();
  // Has either top or bottom, never both. With bottom the bubble grows upwards, so its height
  // needn't be known.
  const [place, setPlace] = useState<{ start: number; top?: number; bottom?: number }>();

  function open() {
    track('link_clicked', {
      activity: `tooltip_open_${labelFor.replaceAll(' ', '_')}`,
      title: text,
    });
    // The answer comes in a callback, and each press measures anew because scrolling may have
    // moved the icon.
    target.current?.measureInWindow((x, y, width) => {
      // x counts from the left, but start counts from the right in right-to-left layouts. In a
      // window of 400, x 300 and width 44 give 322 or 78.
      const middle = layoutDirection.isRightToLeft() ? window.width - x - width / 2 : x + width / 2;
      // Centres the bubble on the icon, 16 away from the edges: in a window of 400, start stays
      // between 16 and 124.
      const start = Math.min(Math.max(middle - BUBBLE / 2, 16), window.width - BUBBLE - 16);
      // y is the top of the square, in which the icon is centred; one of 16 begins 14 lower.
      const iconTop = y + (TARGET - size) / 2;
      // close to the top there is no room above the icon
      if (iconTop < window.height / 4) setPlace({ start, top: iconTop + size + GAP });
      else setPlace({ start, bottom: window.height - iconTop + GAP });
    });
  }
  // Negative for a small icon, so that the larger square takes no more room in the layout than the
  // icon: size 16 gives -14 on each side, and 44 - 28 = 16.
  const reach = (size - TARGET) / 2;
  return (
    <>
      <Pressable
        ref={target}
        role="button"
        aria-label={translate('own', 'more-information')}
        onPress={open}
        style={[styles.target, { margin: reach, marginStart: reach + leftMargin }]}
      >
        <Image
          source={icon ? { uri: icon } : pictures.info}
          style={{ width: size, height: size }}
          resizeMode="contain"
        />
      </Pressable>
      <Sheet
        visible={Boolean(place)}
        onDismiss={() => setPlace(undefined)}
        entrance="none"
        backdrop="rgba(0, 0, 0, .2)"
        label={text}
        style={[styles.bubble, place]}
      >
        <Text style={typography.body2Inverse}>{text}</Text>
      </Sheet>
    </>
  );
}

const styles = StyleSheet.create({
  target: { width: TARGET, height: TARGET, alignItems: 'center', justifyContent: 'center' },
  bubble: {
    position: 'absolute',
    width: BUBBLE,
    padding: 12,
    borderRadius: 8,
    backgroundColor: theme['color-background-base'],
  },
});
