import { Field } from '@/components/field/field';
import { translate } from '@/translations/translate';

import type { Otp } from './use-otp';

/** A one-time password in a single field. Its error goes as soon as the host types. */
export const OtpField = ({ code, type, submit, canSubmit, failure, wasResent }: Otp) => (
  <Field
    label="OTP"
    value={code}
    // cut here and not by the field, which would cut a pasted "123 456" before its blank is gone
    onChangeText={(text) => type(text.slice(0, 6))}
    error={!canSubmit || !failure?.isEdited ? failure?.text : undefined}
    hint={wasResent ? translate('login', 'resent-otp-success') : undefined}
    onSubmitEditing={submit}
    digits
    autoComplete="one-time-code"
    textContentType="oneTimeCode"
    returnKeyType="go"
    autoFocus
    testID="otp"
  />
);
