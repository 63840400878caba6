import { BackBar } from '@/components/form-page/form-page';
import { PhoneStep } from '@/components/phone-step/phone-step';

import { OtherWaysIn } from './other-ways-in';

/** The older of the two phone login screens. */
export const LoginScreen = () => <PhoneStep header={<BackBar />} links={<OtherWaysIn />} />;
