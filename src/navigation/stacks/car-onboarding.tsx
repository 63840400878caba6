/*
 * Holds the stacks through which a host adds a car, from the forms to pictures, features and
 * location. The isOnboarding flag ties them together: BaselineProfileStack gives it to its routes
 * as an initial parameter, a nested stack reads it with useOwnParams, and RouteStack hands it on
 * to that stack's first screen. The same picture and feature stacks can thus behave differently
 * inside and outside onboarding.
 */
import { useAppSelector } from '@/core/store/hooks';

import { mounts } from '../routes/mounts';
import {
  backArrow,
  createStack,
  noHeader,
  RouteStack,
  title,
  useOwnParams,
  webPage,
} from '../stack';
import type { StackSetup } from '../stack';

import { ReferralStack } from './account';

export const MulticarStack = createStack('MulticarStack', {
  headers: {
    MulticarDetails: () => title('multicar', 'add-car-earn-more'),
    AddCarForm1: () => title('multicar', 'add-new-car'),
    Congratulations: noHeader,
    CarRecommendation: () => title('car-recommendation', 'title'),
    ReferralStack: noHeader,
  },
  inner: { ReferralStack },
});

/**
 * Both picture variants share this setup. It has a header for ImageuploadGuideline and for
 * ImagesSummary, though UploadImagesStack mounts one of the two at a time.
 */
const pictures: StackSetup<'UploadImagesStack'> = {
  headers: {
    ImagesUploadDetails: () => title('image-upload', 'upload-car-images'),
    ExteriorImagesUpload: () => title('image-upload', 'click-exterior-pics'),
    InteriorImagesUpload: () => title('image-upload', 'click-interior-pics'),
    ExteriorGalleryUpload: () => title('image-upload', 'choose-exterior-pics'),
    InteriorGalleryUpload: () => title('image-upload', 'choose-interior-pics'),
    CoverGalleryUpload: () => title('image-upload', 'choose-cover-pic'),
    CoverImagesUpload: () => title('image-upload', 'click-cover-pic'),
    ImageuploadGuideline: () => ({ title: '' }),
    ImagesSummary: () => ({ title: 'Summary' }),
  },
};

/** Onboarding always has the newer screens; elsewhere an experiment chooses. */
export function UploadImagesStack() {
  // These are the parameters of the route that holds this stack, not of a screen inside it.
  // Outside onboarding the flag is simply undefined.
  const { isOnboarding } = useOwnParams() as { isOnboarding?: boolean };
  const experiment = useAppSelector(({ App }) => App.ab_test.new_image_module);
  // The condition groups as (experiment or onboarding). With the experiment off and isOnboarding
  // true, ImagesSummary is left out and ImageuploadGuideline stays; with both off it is the other
  // way round.
  const without = experiment || isOnboarding ? 'ImagesSummary' : 'ImageuploadGuideline';
  // Filtering keeps the order of mounts, and the first route left is the one that receives the
  // stack's own parameters.
  const routes = mounts.UploadImagesStack.filter((route) => route !== without);
  return <RouteStack name="UploadImagesStack" setup={pictures} only={routes} />;
}

export const AddCarFeaturesStack = createStack('AddCarFeaturesStack', {
  headers: {
    // In onboarding BaselineProfileStack already draws a back arrow over this stack, so a second
    // header here would stand below it.
    AddCarFeatures: ({ isOnboarding }) => ({
      ...title('car-features', 'add-car-features'),
      headerShown: !isOnboarding,
    }),
  },
});

/**
 * The arrows lead to named routes, not to the screen before. AddListingLocationNew is the one
 * screen with a visible header here that gets no isOnboarding from this setup.
 */
export const BaselineProfileStack = createStack('BaselineProfileStack', {
  headers: {
    BaselineProfile: backArrow(),
    ListingLocationForm: backArrow('BaselineProfile'),
    AddListingLocationNew: backArrow('ListingLocationForm'),
    UploadImagesStack: noHeader,
    AddCarFeaturesStack: backArrow('BaselineCompletion'),
    BaselineCompletion: noHeader,
  },
  inner: { UploadImagesStack, AddCarFeaturesStack },
  initialParams: {
    BaselineProfile: { isOnboarding: true },
    ListingLocationForm: { isOnboarding: true },
    UploadImagesStack: { isOnboarding: true },
    AddCarFeaturesStack: { isOnboarding: true },
    BaselineCompletion: { isOnboarding: true },
  },
});

export const OnboardingStack = createStack('OnboardingStack', {
  headers: {
    AddCarDetails: noHeader,
    AddCarForm2: noHeader,
    Congratulations: noHeader,
    CustomWebView: webPage,
  },
  initialParams: {
    AddCarDetails: { initialIndex: 1, isOnboarding: true },
    AddCarForm2: { initialIndex: 2, isOnboarding: true },
    Congratulations: { isOnboarding: true },
  },
  drawnWhileOpen: ['CustomWebView'],
});

const waiting = 'Thank you for submitting your car details. Your car verification is under process';

/** What the add-car result tells a host who left it before his car was verified. */
export function useFirstCarResult() {
  // Without a car, or with one that has no id, the result is status 2 with the waiting message; a
  // car with an id gives status 1 and an empty message. A missing picture becomes an empty
  // address.
  const car = useAppSelector(({ Car }) => Car.items[0]);
  return {
    res: {
      message: car?.id ? '' : waiting,
      status: car?.id ? 1 : 2,
      car: { image_url: car?.image_url ?? '' },
    },
    isFromHome: true,
  };
}
