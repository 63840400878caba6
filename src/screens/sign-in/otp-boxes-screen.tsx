/*
 * Shows the phone number as a locked field, the boxes for the code and one line that tells how
 * things stand. The route's parameters go whole into useOtpBoxes, whose result drives the button,
 * the boxes and the row for resending. Typing and submitting both run through that hook, so the
 * screen keeps no state.
 */
import { StyleSheet, Text } from 'react-native';

import { FormPage } from '@/components/form-page/form-page';
import { ResendRow } from '@/components/otp/resend-row';
import { SplitOtp2 } from '@/components/otp/split-otp';
import { PhoneField } from '@/components/phone-entry/phone-field';
import { useRouteParams } from '@/navigation/routes/use-app-navigation';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

import { ChangeNumberLink } from './change-number-link';
import { useOtpBoxes } from './use-otp-boxes';

/**
 * A failure takes the status line before the notice of a resent code: its text wins over
 * wasResent, and role and colour follow the same test. With neither, the line is rendered empty.
 */
export function OtpBoxesScreen() {
  const step = useRouteParams('RequestOtpScreenNew');
  const otp = useOtpBoxes(step);
  const { username, newUser } = step;
  return (
    <FormPage
      title={translate('login', 'enter-otp')}
      subtitle={translate('login', 'otp-sent-to-phone')}
      links={<ChangeNumberLink {...step} />}
      loading={otp.isChecking}
      button={{
        title: translate('login', newUser ? 'new-user-btn' : 'login'),
        onPress: otp.submit,
        disabled: !otp.canSubmit,
      }}
    >
      <PhoneField
        label={translate('onboarding', 'phone-number')}
        value={username}
        editable={false}
        hasFixedCountry
      />
      <SplitOtp2
        code={otp.code}
        setCode={otp.type}
        maximumLength={6}
        isRefused={otp.isRefused}
        onSubmit={otp.submit}
      />
      <Text
        role={otp.failure ? 'alert' : 'status'}
        style={[
          typography[otp.failure ? 'captionTintedError' : 'captionTintedPrimary'],
          styles.line,
        ]}
      >
        {otp.failure?.text ?? (otp.wasResent && translate('login', 'resent-otp-success'))}
      </Text>
      <ResendRow {...otp} />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  /** Always there, so that nothing moves when it has something to say. */
  line: { minHeight: 16 },
});
