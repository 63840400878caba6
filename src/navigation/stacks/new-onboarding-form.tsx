/*
 * Leads a new host through the forms for a first car. The store names the route to start on, and
 * that choice also decides where the arrows lead: out of the session, one step back, or back to
 * the car's form after a warning. RouteStack draws the steps, and the baseline profile follows as
 * an inner stack with headers of its own.
 */
import { useNavigation } from '@react-navigation/native';

import { BackArrow } from '@/components/header/back-arrow';
import { useLogOut } from '@/components/log-out/use-log-out';
import { track } from '@/core/analytics/analytics';
import { useAppSelector } from '@/core/store/hooks';
import { alerts } from '@/platform/alerts';
import { translate } from '@/translations/translate';

import { mounts } from '../routes/mounts';
import { useAppNavigation } from '../routes/use-app-navigation';
import { lightHeader, noHeader, RouteStack } from '../stack';

import { BaselineProfileStack, useFirstCarResult } from './car-onboarding';

/** On a first step the way back is out. */
function LogOutArrow() {
  // The hook gives a function, so nothing happens until the arrow is pressed; the report goes
  // along as its second argument.
  const askToLogOut = useLogOut();
  const report = () => void track('link_clicked', { activity: 'logout' });
  return <BackArrow onPress={() => askToLogOut(translate('drawer', 'logout'), report)} />;
}

/** The steps after the car's form keep nothing of what was filled in. */
function LeaveStepArrow() {
  // Yes goes to the car's form by name, whatever step the host is on. No has no action of its own,
  // so the host stays.
  const { navigate } = useAppNavigation();
  const ask = () =>
    alerts.show({
      title: 'Are you sure you want to exit?',
      message: 'You will lose all the saved information here.',
      buttons: [{ text: 'Yes', onPress: () => navigate('CarDetailsNewForm') }, { text: 'No' }],
    });
  return <BackArrow onPress={ask} />;
}

/** A host who began on this step has none before it: his car's place is next. */
function StepBackArrow() {
  const navigation = useNavigation();
  const { navigate } = useAppNavigation();
  // A host who starts on CarDetailsNewForm2 may have no history, and goBack would then lead
  // nowhere. canGoBack also counts the navigators around this one.
  const leave = () =>
    navigation.canGoBack() ? navigation.goBack() : navigate('AddListingLocationNewNew');
  return <BackArrow onPress={leave} />;
}

/**
 * Arrow is drawn as an element, not called, because the arrows use hooks. The header object is
 * made once per call of withArrow, and the function returned ignores the route's parameters.
 */
const withArrow = (Arrow: typeof BackArrow, title = '') => {
  const header = { ...lightHeader, title, headerLeft: () => <Arrow /> };
  return () => header;
};

/** The first car of a new host, on the newer forms. */
export function NewOnboardingForm() {
  // After a start on RCUpload the car's form has a step before it and gets the step-back arrow; on
  // other starts its arrow logs out.
  const startedOn = useAppSelector(({ App }) => App.initRouteName);
  const result = useFirstCarResult();
  // The stored name may belong to another navigator. It counts only when this form mounts it;
  // otherwise the form starts on CarDetailsNewForm.
  const first = mounts.NewOnboardingForm.find((route) => route === startedOn);
  return (
    <RouteStack
      name="NewOnboardingForm"
      initialRouteName={first ?? 'CarDetailsNewForm'}
      setup={{
        headers: {
          RCUpload: withArrow(LogOutArrow),
          CarDetailsNewForm: withArrow(startedOn === 'RCUpload' ? StepBackArrow : LogOutArrow),
          CarDetailsNewForm2: withArrow(StepBackArrow),
          ThankYouScreen: withArrow(LogOutArrow),
          AddListingLocationNewNew: withArrow(LeaveStepArrow),
          DateTimeSelectionScreen: withArrow(LeaveStepArrow, 'Car Sharing Dates'),
          BaselineProfileStack: noHeader,
        },
        inner: { BaselineProfileStack },
        initialParams: {
          CarDetailsNewForm: { screenProgressIndex: 3, formNo: 1 },
          CarDetailsNewForm2: { screenProgressIndex: 4, formNo: 2 },
          ThankYouScreen: { ...result, isOnboarding: true },
          AddListingLocationNewNew: { isOnboarding: true },
          DateTimeSelectionScreen: { btnAction: 'create_listing', isOnboarding: true },
        },
      }}
    />
  );
}
