import { StyleSheet } from 'react-native';

import { Button } from '@/components/base/button';
import { picture } from '@/components/pictures/picture';
import type { RouteName } from '@/navigation/routes/params';
import { useAppNavigation } from '@/navigation/routes/use-app-navigation';
import { translate } from '@/translations/translate';

const Arrow = picture('arrowLeft');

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
      <Arrow width={30} height={15} resizeMode="contain" />
    </Button>
  );
}

const styles = StyleSheet.create({
  button: { paddingStart: 8, paddingEnd: 16 },
});
