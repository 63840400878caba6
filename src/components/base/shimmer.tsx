import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { operatorPalette } from '@/theme/palettes';

interface Props {
  otherStyles?: StyleProp<ViewStyle>;
}

/** The grey block that the placeholders of loading screens are made of. */
export const Shimmer = ({ otherStyles }: Props) => <View style={[styles.block, otherStyles]} />;

const styles = StyleSheet.create({
  block: { width: '100%', height: 20, backgroundColor: operatorPalette.base02 },
});
