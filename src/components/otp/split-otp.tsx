import { useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, Text, TextInput, View } from 'react-native';

import { leftToRight } from '@/theme/left-to-right';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

import { activeBox, editCode } from './edit-code';

interface Props {
  code: string;
  setCode: (code: string) => void;
  maximumLength: number;
  /** The code was wrong: the next digit begins another one. */
  isRefused?: boolean;
  onSubmit?: () => void;
}

/**
 * One box for each digit. A single field lies over them, unseen, so that pasting, the phone's autofill
 * and screen readers work as with any field.
 */
export function SplitOtp2({ code, setCode, maximumLength, isRefused, onSubmit }: Props) {
  const [selected, setSelected] = useState<number>();
  const [isFocused, setIsFocused] = useState(false);
  const width = useRef(1);
  const active = activeBox({ code, selected });

  const selectAt = (x: number) => {
    const box = Math.floor((x / width.current) * maximumLength);
    setSelected(code[box]?.trim() ? box : undefined);
  };
  // the phone and the browser tell each in its own way where a field was touched
  const touches = {
    onPressIn: ({ nativeEvent }: GestureResponderEvent) => selectAt(nativeEvent.locationX),
    onClick: ({ nativeEvent }: { nativeEvent: MouseEvent }) => {
      const field = nativeEvent.target as HTMLInputElement;
      field.setSelectionRange(code.length, code.length);
      selectAt(nativeEvent.offsetX);
    },
  };

  return (
    <View
      {...leftToRight}
      style={[leftToRight.style, styles.row]}
      onLayout={({ nativeEvent }) => (width.current = nativeEvent.layout.width)}
    >
      {Array.from({ length: maximumLength }, (_, index) => (
        <View
          key={index}
          aria-hidden
          style={[
            styles.box,
            isRefused && styles.refused,
            isFocused && index === active && styles.active,
          ]}
        >
          <Text style={typography.h6Default}>{code[index]}</Text>
        </View>
      ))}
      <TextInput
        value={code}
        onChangeText={(text) => {
          const entry = editCode({ code, selected }, text, maximumLength, isRefused);
          setSelected(entry.selected);
          setCode(entry.code);
        }}
        onSubmitEditing={onSubmit}
        blurOnSubmit={false}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        aria-label={translate('login', 'enter-otp')}
        keyboardType="number-pad"
        autoComplete="one-time-code"
        textContentType="oneTimeCode"
        returnKeyType="done"
        autoFocus
        caretHidden
        testID="otp"
        {...touches}
        style={styles.field}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 14 },
  box: {
    flex: 1,
    aspectRatio: 1,
    maxWidth: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: theme['color-border'],
  },
  refused: { borderColor: theme['color-border-error'] },
  active: { borderColor: theme['color-border-primary'] },
  field: {
    ...StyleSheet.absoluteFill,
    opacity: 0,
    // a browser on a phone zooms in on smaller letters
    fontSize: 16,
    // the digits take no room: wherever a phone's field is touched, the cursor goes behind them
    letterSpacing: -10,
  },
});
