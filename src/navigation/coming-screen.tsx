/*
 * Shows a centred page with the name of its route and a button that leads back.
 */
import { useRoute } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';

import { Button } from '@/components/base/button';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

import { useAppNavigation } from './routes/use-app-navigation';

/** Stands in for a screen that is still to be built. */
export function ComingScreen() {
  // The name comes from the route, so one component can serve several routes without any
  // parameters. It is the route's key as registered, not a translated title.
  const { name } = useRoute();
  // Taken from navigation rather than from a fixed target, so the button returns to wherever the
  // page was opened from.
  const { goBack } = useAppNavigation();
  return (
    <View style={styles.page}>
      <Text role="heading" style={[typography.title1Default, styles.name]}>
        {name}
      </Text>
      <Button
        title={translate('stacks', 'back')}
        textStyle={typography.button1Tinted}
        onPress={goBack}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: theme['color-background-white'],
  },
  name: { textAlign: 'center' },
});
