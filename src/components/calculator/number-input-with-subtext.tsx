import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';

import { Field } from '@/components/field/field';
import { isNumberWithin } from '@/core/calculator/loan';
import { typography } from '@/theme/typography';

interface Props {
  label: string;
  placeholder: string;
  /** Stands before the number. */
  left?: string;
  /** Follows the number, once there is one. */
  right?: string;
  text: string;
  /** Gets every text, also one that isn't valid. */
  handleTextChange: (text: string) => void;
  subText: string;
  min: number;
  max: number;
  errorMsg: string;
  onSubmitEditing?: () => void;
}

/** A field for a number within bounds. What the host hasn't typed himself is never called wrong. */
export function NumberInputWithSubtext({
  label,
  placeholder,
  left,
  right,
  text,
  handleTextChange,
  subText,
  min,
  max,
  errorMsg,
  onSubmitEditing,
}: Props) {
  const [typed, setTyped] = useState<string>();
  const isWrong = typed === text && !isNumberWithin(text, min, max);
  return (
    <Field
      label={label}
      placeholder={placeholder}
      value={text}
      onChangeText={(next) => {
        setTyped(next);
        handleTextChange(next);
      }}
      hint={subText}
      error={isWrong ? errorMsg : undefined}
      onSubmitEditing={onSubmitEditing}
      keyboardType="decimal-pad"
      autoCapitalize="none"
      autoCorrect={false}
      left={left && <Text style={[typography.body1Secondary, styles.left]}>{left}</Text>}
      right={
        right &&
        text !== '' && <Text style={[typography.body1Secondary, styles.right]}>{right}</Text>
      }
    />
  );
}

const styles = StyleSheet.create({
  left: { marginStart: 12 },
  right: { marginEnd: 12 },
});
