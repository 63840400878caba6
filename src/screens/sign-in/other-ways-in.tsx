import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/base/button';
import { tenantSettings } from '@/core/config/tenant-settings';
import { useAppNavigation } from '@/navigation/routes/use-app-navigation';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

/** For hosts who would rather not have a code sent to their phone. */
export function OtherWaysIn() {
  const { navigate } = useAppNavigation();
  return (
    <View style={styles.links}>
      <Button
        title={translate('login', 'continue-with-email')}
        onPress={() => navigate('RequestEmailScreen')}
        textStyle={typography.button2TintedPrimary}
      />
      {tenantSettings.showSocialLogin && (
        <Button
          title={translate('login', 'continue-via-social')}
          onPress={() => navigate('SocialLoginScreen')}
          textStyle={typography.button2TintedPrimary}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  links: { alignItems: 'flex-start' },
});
