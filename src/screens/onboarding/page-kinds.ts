import { picture } from '@/components/pictures/picture';
import type { PageKind } from '@/core/onboarding/carousel';

interface KindLook {
  color: string;
  Next: ReturnType<typeof picture>;
  /** Of the slide; the page behind it adds "_details". */
  screenName: string;
}

export const pageKinds: Record<PageKind, KindLook> = {
  welcome: {
    color: '#28c72d',
    Next: picture('nextButtonGreen', 56),
    screenName: 'onboarding_welcome_screen',
  },
  map: {
    color: '#6f81d6',
    Next: picture('nextButtonBlue', 56),
    screenName: 'onboarding_map_screen',
  },
  earnings: {
    color: '#f05651',
    Next: picture('nextButtonRed', 56),
    screenName: 'onboarding_calculator_screen',
  },
  faqs: {
    color: '#e09f2d',
    Next: picture('nextButtonYellow', 56),
    screenName: 'onboarding_safety_security_screen',
  },
};

/** Some events go by the place of a slide, whatever it is about. */
export const screenNames = Object.values(pageKinds).map(({ screenName }) => screenName);
