/*
 * Lists a button for each provider that useSocialLogin returns and starts the sign-in when one is
 * pressed. The tenant's setting decides whether there is anything to show. While a sign-in runs,
 * the page is put in its loading state.
 */
import { StyleSheet } from 'react-native';

import { Button } from '@/components/base/button';
import { BackBar, FormPage } from '@/components/form-page/form-page';
import { LoginImages } from '@/components/pictures/login-images';
import { tenantSettings } from '@/core/config/tenant-settings';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

import { useSocialLogin } from './use-social-login';

/**
 * The alt texts are empty because the button's title already names the provider.
 */
const logos = {
  facebook: <LoginImages.LogoFacebook alt="" />,
  google: <LoginImages.LogoGoogle alt="" />,
  apple: <LoginImages.LogoApple alt="" />,
};

/**
 * Tested outside Accounts, so that the hook doesn't run at all when the setting is off.
 */
export const SocialLoginScreen = () => (tenantSettings.showSocialLogin ? <Accounts /> : null);

/**
 * The provider's name picks the logo and the title: 'google' leads to logos.google and
 * 'google-sign-in'. A further provider therefore needs an entry in both places.
 */
function Accounts() {
  const { providers, isSigningIn, signInWith } = useSocialLogin();
  const productName = tenantSettings.PRODUCT_NAME;
  return (
    <FormPage
      title={translate('login', 'account-heading')}
      subtitle={translate('login', 'we-will-use-the-account-to-connect-with--product-name', {
        productName,
      })}
      header={<BackBar />}
      loading={isSigningIn}
    >
      {providers.map((provider) => (
        <Button
          key={provider}
          onPress={() => signInWith(provider)}
          style={styles.row}
          left={logos[provider]}
          title={translate('login', `${provider}-sign-in`)}
          textStyle={typography.button2Default}
        />
      ))}
    </FormPage>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 56,
    paddingHorizontal: 16,
    paddingVertical: 12,
    gap: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: theme['color-border'],
  },
});
