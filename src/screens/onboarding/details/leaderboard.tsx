/*
 * Shows the same hosts twice: as the bars of a podium, sorted by placeInChart, and as a table in
 * the order given. A bar takes its height and medal from podium by its rank; a rank not found
 * there is still drawn, without them. The bars round earnings to thousands, while the table writes
 * them in full.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { picture } from '@/components/pictures/picture';
import type { TopHost } from '@/core/onboarding/details';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

import { PageHeading } from './page-parts';

/** The first three ranks; the winner stands in their middle. */
const podium: Record<
  number,
  { suffix: string; height: `${number}%`; Medal: ReturnType<typeof picture> }
> = {
  1: { suffix: 'st', height: '100%', Medal: picture('medalGold', 32) },
  2: { suffix: 'nd', height: '80%', Medal: picture('medalSilver', 32) },
  3: { suffix: 'rd', height: '70%', Medal: picture('medalBronze', 32) },
};
/**
 * 2 becomes 2nd and 4 stays 4, for only the ranks in podium have a suffix.
 */
const withSuffix = (rank: number) => `${rank}${podium[rank]?.suffix ?? ''}`;

/**
 * Swaps the first two ranks and leaves the others: ranks 1, 2, 3, 4 get the places 2, 1, 3, 4, so
 * the bars stand in the order 2, 1, 3, 4.
 */
const placeInChart = ({ rank }: TopHost) => ({ 1: 2, 2: 1 })[rank] ?? rank;

/**
 * Shows the first word of the name, and earnings of 25600 as 26k; missing earnings count as 0.
 * Without an entry in podium the height is undefined, and the bar is as high as its content.
 */
function Bar({ rank, name, currency = '', earning = 0 }: TopHost) {
  const { height, Medal } = podium[rank] ?? {};
  return (
    <View style={[styles.bar, { height }]}>
      {Medal && <Medal />}
      <Text style={typography.title1Default}>{withSuffix(rank)}</Text>
      <Text style={typography.captionDefault}>{name.split(' ')[0]}</Text>
      <Text style={typography.overlineDefault}>{`${currency}${Math.round(earning / 1000)}k`}</Text>
    </View>
  );
}

interface Props {
  title?: string;
  hosts: TopHost[];
}

/**
 * The chart sorts a copy, because sort changes its array in place and hosts belongs to the page's
 * data, whose order the table keeps. Both lists use the rank as key, so no two hosts may share
 * one.
 */
export const Leaderboard = ({ title, hosts }: Props) => (
  <>
    <PageHeading>{title}</PageHeading>
    <ScrollView horizontal contentContainerStyle={styles.chart}>
      {[...hosts]
        .sort((one, other) => placeInChart(one) - placeInChart(other))
        .map((host) => (
          <Bar key={host.rank} {...host} />
        ))}
    </ScrollView>
    <View role="table" style={styles.table}>
      {hosts.map(({ rank, name, car, currency = '', earning = 0 }) => (
        <View key={rank} role="row" style={styles.row}>
          <Text role="cell" style={[typography.title1Default, styles.rank]}>
            {withSuffix(rank)}
          </Text>
          <View role="cell" style={styles.host}>
            <Text style={typography.title1Default}>{name}</Text>
            <Text style={typography.captionSecondary}>{car[0]}</Text>
          </View>
          <Text role="cell" style={typography.title1Default}>
            {`${currency}${earning.toLocaleString()}`}
          </Text>
        </View>
      ))}
    </View>
  </>
);

/**
 * The bars' percentages refer to the chart's fixed height: of 200, the second rank gets 160 and
 * the third 140. The alignment at flex-end keeps their feet on one line.
 */
const styles = StyleSheet.create({
  chart: {
    flexGrow: 1,
    alignItems: 'flex-end',
    justifyContent: 'center',
    columnGap: 6,
    height: 200,
    paddingHorizontal: 16,
  },
  bar: {
    alignItems: 'center',
    minWidth: 72,
    paddingVertical: 8,
    paddingHorizontal: 4,
    borderTopStartRadius: 8,
    borderTopEndRadius: 8,
    backgroundColor: theme['color-background-section-primary'],
  },
  table: { padding: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderColor: theme['color-border'],
  },
  rank: { minWidth: 36 },
  host: { flex: 1 },
});
