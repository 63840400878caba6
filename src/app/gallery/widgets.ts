/*
 * Gathers the samples of the components into one map, which the gallery uses for its menu, its
 * address and its stage. Each value maps the name of a state to a component that draws it, and the
 * gallery renders all states of the chosen entry below one another. Some sample modules supply
 * several entries: the base parts give three, while the bookings, the home sections and the theme
 * give two each. The imports are static, so loading this map loads every sample module with it.
 */
import { accordionItemSamples } from '@/components/accordion/accordion-item.samples';
import { actionCardSamples } from '@/components/action-cards/action-cards.samples';
import { actionModalSamples } from '@/components/action-modal/action-modal.samples';
import { alertPopupSamples } from '@/components/alert-popups/alert-popups.samples';
import { bottomSheetAlertSamples } from '@/components/alert-sheet/bottom-sheet-alert.samples';
import { appHeaderSamples } from '@/components/app-header/app-header.samples';
import { homepageBannerSamples } from '@/components/banners/homepage-banners.samples';
import {
  invalidStateViewSamples,
  screenProgressSamples,
  shimmerSamples,
} from '@/components/base/base-parts.samples';
import { buttonSamples } from '@/components/base/button.samples';
import { bookingCardOldSamples, bookingCardSamples } from '@/components/bookings/bookings.samples';
import { earningsCalculatorSamples } from '@/components/calculator/earnings-calculator.samples';
import { carFilterSamples } from '@/components/cars/car-filter.samples';
import { confettiSamples } from '@/components/confetti/confetti.samples';
import { drawerSamples } from '@/components/drawer/drawer.samples';
import { fieldSamples } from '@/components/field/field.samples';
import {
  homePlaceholderSamples,
  homeSectionSamples,
} from '@/components/home-sections/home-sections.samples';
import { stringToComponentSamples } from '@/components/html/string-to-component.samples';
import { iconSamples } from '@/components/icon/icon.samples';
import { listingPromptSamples } from '@/components/listing-prompts/listing-prompts.samples';
import { listingSuggestionSamples } from '@/components/listing-suggestions/one-click-listing-suggestions.samples';
import { mediaPermissionsSamples } from '@/components/media-permissions/media-permissions.samples';
import { modalsSamples } from '@/components/modals/modals.samples';
import { nudgeSamples } from '@/components/nudges/nudges.samples';
import { oldHomeSamples } from '@/components/old-home/old-home.samples';
import { splitOtpSamples } from '@/components/otp/split-otp.samples';
import { payoutSamples } from '@/components/payouts/payouts.samples';
import { pictureSamples } from '@/components/pictures/pictures.samples';
import { mapSamples } from '@/components/places/map.samples';
import { placesSamples } from '@/components/places/places-search.samples';
import { priceBlockSamples } from '@/components/price-block/price-block.samples';
import { resourceViewSamples } from '@/components/resource-view/resource-view.samples';
import type { Samples } from '@/components/samples';
import { screenSamples } from '@/components/screen/screen.samples';
import { sectionHeadingSamples } from '@/components/section-heading/section-heading.samples';
import { selectionSamples } from '@/components/selection/selection.samples';
import { sliderSamples } from '@/components/slider/slider.samples';
import { statusTagSamples } from '@/components/status-tag/status-tag.samples';
import { supportNumberSamples } from '@/components/support-number/support-number.samples';
import { timeSamples } from '@/components/time/time.samples';
import { toastSamples } from '@/components/toast/toast.samples';
import { videoPlayerSamples } from '@/components/video/video-player.samples';
import { webPageSamples } from '@/components/web-page/web-page.samples';

import { colourSamples, typographySamples } from './theme.samples';

/**
 * A key is the label in the menu and the last part of the address, so renaming one breaks links to
 * it: Map is found at /gallery/Map. The gallery compares that part undecoded, so a key with a
 * space or a slash couldn't be opened from the address. The order here is the order of the menu,
 * and the first entry is shown when the address names none. The type accepts any string as a key,
 * so the compiler won't notice a lookup of a missing one; a name from outside needs a check with
 * "in" first, as the gallery does.
 */
export const widgets: Record<string, Samples> = {
  AccordionItem: accordionItemSamples,
  ActionCards: actionCardSamples,
  ActionModal: actionModalSamples,
  AlertPopups: alertPopupSamples,
  AppHeader: appHeaderSamples,
  BookingCard: bookingCardSamples,
  BookingCardOld: bookingCardOldSamples,
  BottomSheetAlert: bottomSheetAlertSamples,
  Button: buttonSamples,
  CarFilter: carFilterSamples,
  Colours: colourSamples,
  Confetti: confettiSamples,
  Drawer: drawerSamples,
  EarningsCalculator: earningsCalculatorSamples,
  Field: fieldSamples,
  HomepageBanners: homepageBannerSamples,
  HomePlaceholders: homePlaceholderSamples,
  HomeSections: homeSectionSamples,
  Icon: iconSamples,
  InvalidStateView: invalidStateViewSamples,
  ListingPrompts: listingPromptSamples,
  ListingSuggestions: listingSuggestionSamples,
  Map: mapSamples,
  MediaPermissions: mediaPermissionsSamples,
  Modals: modalsSamples,
  Nudges: nudgeSamples,
  OldHome: oldHomeSamples,
  Payouts: payoutSamples,
  Pictures: pictureSamples,
  PlacesSearch: placesSamples,
  PriceBlock: priceBlockSamples,
  ResourceView: resourceViewSamples,
  ScreenProgress: screenProgressSamples,
  ScreenWrapper: screenSamples,
  SectionHeading: sectionHeadingSamples,
  SelectionControls: selectionSamples,
  Shimmer: shimmerSamples,
  Slider: sliderSamples,
  SplitOtp: splitOtpSamples,
  StatusTag: statusTagSamples,
  StringToComponent: stringToComponentSamples,
  SupportNumber: supportNumberSamples,
  TimeWidgets: timeSamples,
  Toast: toastSamples,
  Typography: typographySamples,
  VideoPlayer: videoPlayerSamples,
  WebPageScreen: webPageSamples,
};
