/*
 * Shows links that lead away from the phone login: one to the email screen and, if the tenant's
 * settings allow it, one to the social login. A press just navigates, without parameters, so a
 * number already typed isn't carried along.
 */
import { Button } from '@/components/base/button';
import { tenantSettings } from '@/core/config/tenant-settings';
import { useAppNavigation } from '@/navigation/routes/use-app-navigation';
import { translate } from '@/translations/translate';

/** For hosts who would rather not have a code sent to their phone. */
export function OtherWaysIn() {
  const { navigate } = useAppNavigation();
  return (
    <>
      <Button
        look="link"
        title={translate('login', 'continue-with-email')}
        onPress={() => navigate('RequestEmailScreen')}
      />
      {tenantSettings.showSocialLogin && (
        <Button
          look="link"
          title={translate('login', 'continue-via-social')}
          onPress={() => navigate('SocialLoginScreen')}
        />
      )}
    </>
  );
}
