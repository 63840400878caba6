import {
  type ReactNode,
  type Ref,
  useContext,
  useId,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { StyleSheet, Text, TextInput, type TextInputProps, View } from 'react-native';

import { IconButton } from '@/components/base/icon-button';
import { Busy } from '@/components/screen/busy';
import { latinDigits } from '@/core/utils/digits';
import { fonts } from '@/theme/fonts';
import { leftToRight } from '@/theme/left-to-right';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

export interface FieldProps extends Omit<TextInputProps, 'style'> {
  label: string;
  /** What is wrong with the text, in plain words. */
  error?: string;
  /** What helps to fill it in; an error takes its place. */
  hint?: string;
  /** The hint is good news: what was typed has been accepted. */
  isAccepted?: boolean;
  /** Drawn inside the box, before and after the text: a phone prefix, an icon button. */
  left?: ReactNode;
  right?: ReactNode;
  /** Takes digits from every keypad, as 0 to 9, and nothing else. */
  digits?: boolean;
  /** The box alone, for a bar where the placeholder says what is wanted. */
  bare?: boolean;
  /** A secret that can't be made readable here, as it is typed twice. */
  staysHidden?: boolean;
  ref?: Ref<TextInput>;
}

/** A text input with its label, and its error where the host looks. */
export function Field({
  label,
  error,
  hint,
  isAccepted = false,
  left,
  right,
  digits = false,
  bare = false,
  staysHidden = false,
  ref,
  onFocus,
  onBlur,
  onChangeText,
  onSubmitEditing,
  secureTextEntry = false,
  ...input
}: FieldProps) {
  const inside = useRef<TextInput>(null);
  useImperativeHandle(ref, () => inside.current!);
  const [focused, setFocused] = useState(false);
  const [readable, setReadable] = useState(false);
  const screenIsBusy = useContext(Busy);
  const lineId = useId();
  // the toolkit's types don't know them
  const described: object = { 'aria-invalid': Boolean(error), 'aria-describedby': lineId };

  const box = (
    <View
      {...(digits && leftToRight)}
      style={[
        styles.box,
        digits && leftToRight.style,
        Boolean(error) && styles.wrong,
        focused && (error ? styles.focusedWrong : styles.focused),
        input.editable === false && styles.fixed,
      ]}
    >
      {left}
      <TextInput
        ref={inside}
        aria-label={label}
        accessibilityHint={error || hint}
        {...described}
        placeholderTextColor={theme['color-text-placeholder']}
        {...(digits && { keyboardType: 'number-pad' as const })}
        {...input}
        secureTextEntry={secureTextEntry && !readable}
        onFocus={(event) => {
          setFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setFocused(false);
          onBlur?.(event);
        }}
        onChangeText={(text) =>
          onChangeText?.(digits ? latinDigits(text).replace(/\D/g, '') : text)
        }
        // whoever goes on with Enter keeps the keyboard, and the field when something is wrong
        blurOnSubmit={!onSubmitEditing}
        onSubmitEditing={(event) => {
          if (!screenIsBusy) onSubmitEditing?.(event);
        }}
        style={[styles.input, input.multiline && styles.lines]}
      />
      {secureTextEntry && !staysHidden && (
        <IconButton
          icon={readable ? 'eye' : 'eye-off-outline'}
          label={translate('own', readable ? 'hide-password' : 'show-password')}
          onPress={() => setReadable(!readable)}
        />
      )}
      {right}
    </View>
  );
  if (bare) return box;
  return (
    <View>
      <Text
        aria-hidden
        style={[typography.body2Secondary, styles.label]}
        onPress={() => inside.current?.focus()}
      >
        {label}
      </Text>
      {box}
      {/* the line is always there, so that nothing moves when an error comes */}
      <Text
        id={lineId}
        role={error ? 'alert' : undefined}
        style={[
          error ? typography.captionTintedError : typography.captionSecondary,
          !error && isAccepted && styles.accepted,
          styles.line,
        ]}
      >
        {error || hint}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { marginBottom: 4 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    borderWidth: 1,
    borderColor: theme['color-icon-inactive'],
    borderRadius: 8,
    backgroundColor: theme['color-background-white'],
  },
  // not in the edition's colour: in the car maker's red it would look like an error
  focused: {
    borderColor: theme['color-text-default'],
    boxShadow: `0px 0px 0px 1px ${theme['color-text-default']}`,
  },
  wrong: { borderColor: theme['color-border-error'] },
  focusedWrong: { boxShadow: `0px 0px 0px 1px ${theme['color-border-error']}` },
  fixed: {
    borderColor: theme['color-border'],
    backgroundColor: theme['color-background-section'],
  },
  input: {
    ...fonts.regular,
    flex: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    paddingHorizontal: 12,
    // a browser on a phone zooms in on anything smaller
    fontSize: 16,
    color: theme['color-text-default'],
  },
  lines: { paddingVertical: 12 },
  accepted: { color: theme['color-text-success'] },
  line: { minHeight: 16, marginTop: 4 },
});
