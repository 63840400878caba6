import { translate } from '@/translations/translate';

/** The labels of the wizard's steps, in the order in which a host takes them. */
export function firstCarSteps(isExperiment: boolean, language: string): string[] {
  const phone = translate('onboarding', 'phone-number');
  // only these countries' forms ask for the licence plate on a page of its own
  const hasPlateStep = ['en', 'hi'].includes(language);
  const car = [
    ...(hasPlateStep ? [translate('onboarding', 'license-plate')] : []),
    translate('onboarding', 'car-details'),
  ];
  return isExperiment ? [...car, phone] : [phone, ...car];
}

/** Signed out, the wizard begins with the phone number; in the experiment it ends with it. */
export const isPhoneStep = (position: number, isExperiment: boolean) =>
  position === (isExperiment ? 2 : 0);
