import { Button } from '@/components/base/button';
import { handOver, takeOver } from '@/navigation/routes/hand-over';
import { useAppNavigation } from '@/navigation/routes/use-app-navigation';
import { translate } from '@/translations/translate';

import type { OtpStep } from './use-sign-in-otp';

/** For a host who no longer has the phone that the code went to: another code goes by e-mail. */
export function ChangeNumberLink({
  username,
  userType,
  newUser,
  isChangeNumberFlow,
  tokens,
}: OtpStep) {
  const { navigate } = useAppNavigation();
  if (userType !== 'phone' || newUser || isChangeNumberFlow) return null;
  return (
    <Button
      look="link"
      title={translate('login', 'change-number')}
      onPress={() =>
        navigate('RequestOtpScreen', {
          username,
          userType,
          isChangeNumberFlow: true,
          tokens: handOver(takeOver(tokens)),
        })
      }
    />
  );
}
