import { Image, StyleSheet } from 'react-native';

import { pictures } from '@/assets/pictures';
import { Button } from '@/components/base/button';
import type { RouteName } from '@/navigation/routes/params';
import { useAppNavigation } from '@/navigation/routes/use-app-navigation';
import { layoutDirection } from '@/platform/layout-direction';
import { translate } from '@/translations/translate';

interface Props {
  /** A route without required parameters to go to; the screen before when absent. */
  to?: RouteName;
  onPress?: () => void;
}

/** The long arrow that leads back through sign-in and onboarding. */
export function BackArrow({ to, onPress }: Props) {
  const { navigate, goBack } = useAppNavigation();
  const leave = () => (to ? navigate(to as 'HomeScreen') : goBack());
  return (
    <Button
      borderless
      leaves
      accessibilityLabel={translate('stacks', 'back')}
      testID="header-back"
      style={styles.button}
      onPress={onPress ?? leave}
    >
      <Image
        source={pictures.arrowLeft}
        resizeMode="contain"
        style={[styles.arrow, layoutDirection.isRightToLeft() && styles.mirrored]}
      />
    </Button>
  );
}

const styles = StyleSheet.create({
  button: { paddingStart: 8, paddingEnd: 16 },
  arrow: { width: 30, height: 15 },
  mirrored: { transform: [{ scaleX: -1 }] },
});
