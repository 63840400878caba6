import { View } from 'react-native';

export const DrawerComponent = () => <View />;
