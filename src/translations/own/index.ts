import { ownCommon } from './common';
import { ownConnection } from './connection';
import { ownHome } from './home';
import { ownHomeScreen } from './home-screen';
import { ownKit } from './kit';
import { ownNavigation } from './navigation';
import { ownOnboarding } from './onboarding';
import { ownPermissions } from './permissions';
import { ownPlaces } from './places';
import { ownSheets } from './sheets';
import { ownSignIn } from './sign-in';
import { ownVideo } from './video';

/**
 * Texts that are this app's own: labels for screen readers and messages beside the tables' fixed
 * vocabulary. Each stands with its six languages in the file of its area; keys are unique.
 */
export const ownTexts = {
  ...ownCommon,
  ...ownConnection,
  ...ownHome,
  ...ownHomeScreen,
  ...ownKit,
  ...ownNavigation,
  ...ownOnboarding,
  ...ownPermissions,
  ...ownPlaces,
  ...ownSheets,
  ...ownSignIn,
  ...ownVideo,
};
