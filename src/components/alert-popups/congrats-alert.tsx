import { StyleSheet, Text, View } from 'react-native';

import { Confetti } from '@/components/confetti/confetti';
import { typography } from '@/theme/typography';

import { CentredCard } from './centred-card';
import { type Celebration, useCelebration } from './use-celebration';

interface Props {
  data: Celebration;
  isVisible?: boolean;
  /** Runs once, when the celebration has ended or was closed. */
  handleActionClick: () => void;
}

/** Good news under falling confetti: money that has come, or a car that is shared. */
export function CongratsAlert({ data, isVisible = true, handleActionClick }: Props) {
  const { isOn, end } = useCelebration(data, handleActionClick);
  return (
    <CentredCard
      isVisible={isVisible && isOn}
      height={200}
      label={data.main_text}
      onClose={data.show_close_button ? end : undefined}
      inFront={<Confetti contentStyle={StyleSheet.absoluteFill} />}
    >
      <View style={styles.content}>
        <Text role="heading" style={[typography.h6Default, styles.text]}>
          {data.main_text}
        </Text>
        <Text style={[typography.body2Default, styles.text]}>{data.sub_text}</Text>
      </View>
    </CentredCard>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', gap: 8, padding: 24 },
  text: { textAlign: 'center' },
});
