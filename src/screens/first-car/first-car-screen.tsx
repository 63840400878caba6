/*
 * Shows one step of the wizard at a time under a shared header with the progress bar. The hook
 * owns the position, the form and the retry; this component only chooses what to draw from them.
 * The phone step is a screen of its own, and the other positions share one wrapper, where a form
 * that is there wins over the retry button.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Button } from '@/components/base/button';
import { BackBar } from '@/components/form-page/form-page';
import { PhoneStep } from '@/components/phone-step/phone-step';
import { ScreenWrapper } from '@/components/screen/screen-wrapper';
import { getLangCodeFromLocale } from '@/core/locale/language';
import { useAppSelector } from '@/core/store/hooks';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

import { CompletionBar } from './completion-bar';
import { firstCarSteps, isPhoneStep } from './first-car-steps';
import { useFirstCar } from './use-first-car';

/** A new host's way to his first car: the phone number, the licence plate and the car's details. */
export function FirstCarScreen() {
  const { position, isExperiment, phoneNumber, form, retry, formNo = 1, goBack } = useFirstCar();
  const language = useAppSelector(({ Locale }) => getLangCodeFromLocale(Locale.locale));

  const header = (
    <>
      {!isExperiment && <BackBar onPress={goBack} />}
      <CompletionBar steps={firstCarSteps(isExperiment, language)} active={position} />
    </>
  );
  if (isPhoneStep(position, isExperiment)) {
    return (
      <PhoneStep header={header} phoneNumber={phoneNumber} isExperiment={isExperiment} signsUp />
    );
  }
  // Outside the experiment position 0 has already returned above as the phone step, so the 1 for
  // it serves the experiment; there, position 2 is the phone step and never gets here. At position
  // 1 the route's formNo decides, and it is 1 when the route has none.
  const page = position === 2 ? 2 : position === 0 ? 1 : formNo;
  return (
    <ScreenWrapper>
      {header}
      {/* the page of the form that the server describes stands here */}
      <View style={styles.page}>
        {form ? (
          <Text role="heading" style={typography.title1Default}>{`AddCarForm${page}`}</Text>
        ) : (
          retry && (
            <Button
              look="link"
              title={translate('common', 'retry')}
              onPress={retry}
              style={styles.retry}
            />
          )
        )}
      </View>
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  retry: { alignSelf: 'center' },
});
