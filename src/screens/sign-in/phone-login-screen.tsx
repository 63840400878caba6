/*
 * Takes a phone number, checks it through usePhoneLogin and goes on from there. Links to the other
 * ways in stand beside the form. For a number without an account the hook sets signup.isOffered,
 * which opens a modal over the same screen, so the number stays in its field while the host
 * decides.
 */
import { StyleSheet, Text } from 'react-native';

import { ActionModal } from '@/components/action-modal/action-modal';
import { Button } from '@/components/base/button';
import { FormPage } from '@/components/form-page/form-page';
import { PhoneField } from '@/components/phone-entry/phone-field';
import { RecaptchaWrapper } from '@/components/phone-entry/recaptcha-wrapper';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

import { OtherWaysIn } from './other-ways-in';
import { usePhoneLogin } from './use-phone-login';

/**
 * Accepting the offer is left to signup.accept, and closing the modal to signup.close; the modal's
 * visibility comes from the hook alone, so both have to change the hook's state for it to
 * disappear.
 */
export function PhoneLoginScreen() {
  const { number, type, error, canSubmit, submit, isChecking, captcha, signup } = usePhoneLogin();
  return (
    <FormPage
      title={translate('login', 'enter-mobile-number')}
      subtitle={translate('login', 'we-will-send-otp-for-verification')}
      links={<OtherWaysIn />}
      loading={isChecking}
      button={{
        title: translate('common', 'continue'),
        onPress: submit,
        disabled: !canSubmit,
        testID: 'login-btn',
      }}
    >
      <PhoneField
        label={translate('onboarding', 'phone-number')}
        value={number}
        onChangeText={type}
        error={error}
        onSubmitEditing={submit}
        autoFocus
      />
      <RecaptchaWrapper {...captcha} />
      <ActionModal
        isModalVisible={signup.isOffered}
        closeModal={signup.close}
        popup_height={180}
        title={translate('login', 'phone-not-registered')}
      >
        <Text style={[typography.body2Secondary, styles.message]}>
          {translate('login', 'signup-before-login')}
        </Text>
        <Button title={translate('login', 'signup')} onPress={signup.accept} look="primary" />
      </ActionModal>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  message: { flex: 1, marginBottom: 24 },
});
