import { BackBar } from '@/components/form-page/form-page';
import { PhoneStep } from '@/components/phone-step/phone-step';
import { useRouteParams } from '@/navigation/routes/use-app-navigation';

import { OtherWaysIn } from './other-ways-in';

/** The older of the two phone login screens. */
export const LoginScreen = () => (
  <PhoneStep header={<BackBar />} phoneNumber={useRouteParams('NewLoginScreen').phoneNumber}>
    <OtherWaysIn />
  </PhoneStep>
);
