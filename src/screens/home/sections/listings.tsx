/*
 * Provides the sections for the host's existing listings, for suggested new ones and for suggested
 * extensions. The existing ones lead to the listing tab. The two kinds of suggestion share one
 * component but not their handlers: new listings go through the home context's check, while
 * extensions are sent by a hook of their own. Each therefore has its own busy state.
 */
import { View } from 'react-native';

import { Shimmer } from '@/components/base/shimmer';
import { OneClickListingSuggestions } from '@/components/listing-suggestions/one-click-listing-suggestions';
import { ListingStrip } from '@/components/old-home/listing-strip';
import { SectionHeading } from '@/components/section-heading/section-heading';
import { reportOnHome } from '@/core/home/report';
import { carPart, isCarPartLoading } from '@/core/home/selectors';
import { useAppSelector } from '@/core/store/hooks';
import { useAppNavigation } from '@/navigation/routes/use-app-navigation';
import { translate } from '@/translations/translate';

import { useHome } from '../home-context';
import type { PageSection } from '../section-list';
import { useOneClickExtension } from '../use-one-click-extension';

function Listings() {
  const { navigate } = useAppNavigation();
  const { handleNotificationSelectedCar } = useHome();
  const items = useAppSelector(({ Home }) => Home.listingItems);
  return (
    <View>
      <SectionHeading heading={translate('home', 'listings')} />
      <ListingStrip
        items={items}
        onPressItem={(carId) => {
          // The car is handed over for selection before the navigation, so that the selection is
          // under way by the time the tab opens.
          handleNotificationSelectedCar(carId);
          reportOnHome({ activity: 'listings_home' });
          navigate('ListingTab');
        }}
      />
    </View>
  );
}

export const listings: PageSection = {
  // An unset flag counts as loading; only `false` ends it.
  isLoading: ({ Home }) => Home.listingFetching !== false,
  // Read without a fallback, so `listingItems` has to be an array from the start, even before the
  // first fetch.
  hasContent: ({ Home }) => Home.listingItems.length > 0,
  Content: Listings,
  Placeholder: () => (
    <Shimmer
      otherStyles={{ width: 'auto', height: 'auto', flex: 1, margin: 16, borderRadius: 8 }}
    />
  ),
  needsRoom: true,
};

const selectNewListings = carPart('oneClickListing');
const selectExtensions = carPart('oneClickListingExtension');

function NewListings() {
  // The busy state comes from the context together with the handler, so it covers a check started
  // anywhere that uses the same context value.
  const { checkListingAndHandleOneClickListingSuggestionClick, isChecking } = useHome();
  return (
    <OneClickListingSuggestions
      suggestions={useAppSelector(selectNewListings).suggestions ?? []}
      handleSuggestionItemClick={checkListingAndHandleOneClickListingSuggestionClick}
      isBusy={isChecking}
    />
  );
}

export const newListings: PageSection = {
  isLoading: isCarPartLoading('oneClickListing'),
  // Suggestions may be missing altogether, hence the optional access here and the empty list in
  // the component.
  hasContent: (state) => Boolean(selectNewListings(state).suggestions?.length),
  Content: NewListings,
};

function Extensions() {
  // The hook is called here and not in the home context, so its busy state belongs to this mounted
  // component and starts afresh when the section is mounted again.
  const { handleOneClickListingExtension, isSending } = useOneClickExtension();
  return (
    <OneClickListingSuggestions
      type="extend"
      suggestions={useAppSelector(selectExtensions).suggestions ?? []}
      handleSuggestionItemClick={handleOneClickListingExtension}
      isBusy={isSending}
    />
  );
}

export const extensions: PageSection = {
  isLoading: isCarPartLoading('oneClickListingExtension'),
  hasContent: (state) => Boolean(selectExtensions(state).suggestions?.length),
  Content: Extensions,
};
