/*
 * Draws a card of up to four rows about a block: a coloured title, its start, its end and its
 * impact. Each row appears only if its part of the data is there, and all share the layout of
 * `Row`, a picture beside texts.
 */
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Card } from '@/components/card/card';
import type { PictureProps } from '@/components/pictures/picture';
import { TenantAssets } from '@/components/pictures/tenant-assets';
import type { BlockInfo as Block } from '@/core/home/alert-types';
import { typography } from '@/theme/typography';

/**
 * Compared as exact text, so '#E02D2D' in capitals does not count as red.
 */
const RED = '#e02d2d';

/** Tells a host that the car can't be booked, since when and until when. */
export function BlockInfo({ data }: { data?: Partial<Block> | null }) {
  // With null or no data every field is undefined, and an empty card is drawn.
  const { title, title_color, start_time, end_time, impact } = data ?? {};
  // Picks picture and typography together. Any other colour, or none, gives the amber pair; the
  // colour itself is never applied.
  const isRed = title_color === RED;
  return (
    <Card style={styles.card}>
      {title ? (
        <Row Picture={isRed ? TenantAssets.BlockWarningRed : TenantAssets.BlockWarningAmber}>
          <Text
            role="heading"
            style={typography[isRed ? 'title1TintedError' : 'title1TintedWarning']}
          >
            {title}
          </Text>
        </Row>
      ) : null}
      {start_time ? (
        <Row Picture={TenantAssets.BlockStartTime}>
          <Label name="Start Time" value={start_time} />
        </Row>
      ) : null}
      {end_time ? (
        <Row Picture={TenantAssets.BlockEndTime}>
          <Label name="End Time" value={end_time} />
        </Row>
      ) : null}
      {impact && (
        <Row Picture={TenantAssets.BlockImpact}>
          <Label name={impact.label ?? ''} />
          <Text style={typography.body2Default}>{impact.text}</Text>
        </Row>
      )}
    </Card>
  );
}

/**
 * Takes the picture as a component, not an element, so that the size of 24 is set in one place.
 */
const Row = ({
  Picture,
  children,
}: {
  Picture: ComponentType<PictureProps>;
  children: ReactNode;
}) => (
  <View style={styles.row}>
    <Picture width={24} height={24} />
    <View style={styles.texts}>{children}</View>
  </View>
);

/**
 * Nests the value in the label's text, so both wrap as one line of prose. The impact passes no
 * value and puts its text below.
 */
const Label = ({ name, value }: { name: string; value?: string }) => (
  <Text style={typography.body2Secondary}>
    {`${name}: `}
    <Text style={typography.body2Default}>{value}</Text>
  </Text>
);

/**
 * `flex: 1` lets long texts wrap beside the picture instead of running past the card.
 */
const styles = StyleSheet.create({
  card: { gap: 12, marginHorizontal: 16, padding: 16 },
  row: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1, justifyContent: 'center' },
});
