/*
 * Puts the earnings calculator above the page's title, with the leaderboard below if the data has
 * hosts for it, and passes the calculator's city up through setCity.
 */
import { StyleSheet, View } from 'react-native';

import { whiteCalculator } from '@/components/calculator/calculator-theme';
import { EarningsCalculator } from '@/components/calculator/earnings-calculator';
import { useColumnWidth } from '@/components/screen/use-column-width';
import { useAppNavigation } from '@/navigation/routes/use-app-navigation';

import { Leaderboard } from './leaderboard';
import { type PageProps, TitleBand } from './page-parts';

interface Props extends PageProps {
  country: string | undefined;
  /** Hears the link name of the calculator's city. */
  setCity: (cityLinkName: string) => void;
}

/**
 * Two hooks are called right inside the calculator's props. That keeps their order stable only
 * because the calculator is drawn in every render; under a condition it would break the rules of
 * hooks.
 */
export const EarningsPage = ({ data, color, country, setCity }: Props) => (
  <>
    <View style={styles.calculator}>
      <EarningsCalculator
        theme={whiteCalculator}
        width={useColumnWidth() - 40}
        propCountry={country}
        cb={setCity}
        isOnboarding
        navigation={useAppNavigation()}
      />
    </View>
    <TitleBand data={data} color={color} />
    {data.top_hosts?.data.length ? (
      <Leaderboard title={data.top_hosts.title} hosts={data.top_hosts.data} />
    ) : null}
  </>
);

/**
 * 20 on either side make up the 40 that the calculator's width leaves of the column, so the two
 * numbers change together.
 */
const styles = StyleSheet.create({ calculator: { paddingHorizontal: 20 } });
