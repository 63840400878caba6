/*
 * Shows the page that useDetails fetched for one kind of slide, between a bar with back and
 * questions above and links to the neighbouring pages below. Page picks the body by type and hands
 * it the props it needs. The scroll view belongs to the screen, not to the body, so a body that
 * needs a drag for itself, as the map does, stops it through setScrolls.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Button } from '@/components/base/button';
import { IconButton } from '@/components/base/icon-button';
import { ResourceView } from '@/components/resource-view/resource-view';
import { ScreenWrapper } from '@/components/screen/screen-wrapper';
import type { OnboardingDetailData } from '@/core/onboarding/details';
import { theme } from '@/theme/theme';
import { translate } from '@/translations/translate';

import { FaqButton } from '../faq-button';

import { EarningsPage } from './earnings-page';
import { NearbyHosts } from './map/nearby-hosts';
import { NeighbourLinks } from './neighbour-links';
import { SafetyPage } from './safety-page';
import { useDetails } from './use-details';
import { useScrollDepth } from './use-scroll-depth';
import { WelcomePage } from './welcome-page';

/**
 * What useDetails returns, with the fetched page replaced by its data. That data is required here
 * because DetailsScreen draws Page only once page.data is there.
 */
type PageContent = Omit<ReturnType<typeof useDetails>, 'page'> & {
  data: OnboardingDetailData;
  setScrolls: (scrolls: boolean) => void;
};

/**
 * The props named here go just to the pages that use them, and the rest goes to whichever page is
 * chosen. A type without a case of its own, such as 'faqs', ends at SafetyPage.
 */
function Page({ type, place, centre, country, setCity, ...page }: PageContent) {
  if (type === 'welcome') return <WelcomePage {...page} />;
  if (type === 'map') return <NearbyHosts {...page} place={place} centre={centre} />;
  if (type === 'earnings') {
    return <EarningsPage {...page} country={country} setCity={setCity} />;
  }
  return <SafetyPage {...page} />;
}

/** A page about one of the carousel's slides, between those about its neighbours. */
export function DetailsScreen() {
  const details = useDetails();
  const { type, page } = details;
  // NearbyHosts sets this to false when a move of the map starts and back to true once the map has
  // settled. Otherwise the page could scroll along with a finger that drags the map.
  const [scrolls, setScrolls] = useState(true);
  const followDepth = useScrollDepth(details.report);
  return (
    <ScreenWrapper>
      <View style={styles.bar}>
        <IconButton
          icon="arrow-left"
          label={translate('stacks', 'back')}
          onPress={details.goBack}
        />
        <FaqButton onPress={details.openFaq} />
      </View>
      <ResourceView status={page.status} hasData={Boolean(page.data)} onRetry={page.reload}>
        <ScrollView scrollEnabled={scrolls} onScroll={followDepth} scrollEventThrottle={300}>
          {page.data && <Page {...details} data={page.data} setScrolls={setScrolls} />}
        </ScrollView>
      </ResourceView>
      <View style={styles.foot}>
        <NeighbourLinks previous={details.previous} next={details.next} />
        {type === 'faqs' && (
          <Button
            title={translate('onboarding', 'add-car')}
            onPress={details.addCar}
            look="primary"
          />
        )}
      </View>
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 56,
    paddingStart: 4,
    paddingEnd: 16,
  },
  foot: {
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: theme['color-border'],
  },
});
