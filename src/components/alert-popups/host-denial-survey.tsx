/*
 * Lets the host pick one reason out of all the questions and, where the option asks for it, add a
 * text. One `choice` state holds both: pressing an option sets or clears it, and typing replaces
 * its text. Submitting turns it into an answer for `handleActionClick`.
 */
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { Field } from '@/components/field/field';
import { CheckboxMark } from '@/components/selection/checkbox';
import { track, type EventProperties } from '@/core/analytics/analytics';
import type { Id } from '@/core/api/read';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

import { PopupSheet } from './popup-sheet';
import type { PopupProps } from './types';

/**
 * `more` is spread last, so a key in it would replace one of the fixed ones.
 */
const report = (activity: string, more?: EventProperties) =>
  track('link_clicked', { screenName: 'HomeScreen', activity, ...more });

/**
 * Both types are taken from the popup's data and follow it when its shape changes.
 */
type Survey = NonNullable<PopupProps['data']['survey_details']>;
type Option = Survey['questions'][number]['options'][number];

/** Why the host couldn't serve a booking: one reason over all the questions. */
export function HostDenialSurvey({ handleActionClick, handleCloseClick, ...popup }: PopupProps) {
  useEffect(() => void report('host_denial_survey_visible'), []);
  // Undefined means that nothing is chosen. Option and text share one object, so a text can't
  // outlive the option it was written for.
  const [choice, setChoice] = useState<{ option: Option; text: string }>();

  const { main_text, sub_text, survey_details, cta } = popup.data;
  const press = (option: Option) => {
    // Reported on every press, also on one that takes the choice back.
    report('host_denial_survey_select', { selected_reason: option.title });
    // Pressing option 3 chooses it, pressing it again clears it, and pressing 5 instead moves the
    // choice there with an empty text. Ids are compared across all questions, so two options with
    // the same id would both look chosen.
    setChoice(choice?.option.id === option.id ? undefined : { option, text: '' });
  };
  const submit = ({ option, text }: { option: { id: Id }; text: string }) => {
    // Option 3 of category 7 with the text 'In repair' becomes `{ tag_category_id: 7, reasons: [{
    // id: 3, value: 'In repair' }] }`. The list has one entry, and an option without a field sends
    // an empty value.
    const answer = {
      tag_category_id: survey_details?.tag_category_id,
      reasons: [{ id: option.id, value: text }],
    };
    report('host_denial_survey_submit', { data: answer });
    handleActionClick(answer);
  };
  // The button is ready when the chosen option has no field, or when its field holds some text.
  // Questions without a `value` get no heading, and the field is drawn only under the chosen
  // option.
  return (
    <PopupSheet
      {...popup}
      height={640}
      colour={theme['color-text-error']}
      heading={main_text}
      text={sub_text}
      button={cta?.title || 'Done'}
      isReady={Boolean(choice && (!choice.option.other || choice.text))}
      onPress={() => choice && submit(choice)}
      onClose={handleCloseClick}
    >
      {survey_details?.questions.map(({ id, value, options }, index) => (
        <View key={id ?? index} style={styles.question}>
          {value ? <Text style={typography.title2Default}>{value}</Text> : null}
          {options.map((option) => (
            <View key={option.id}>
              <Pressable
                role="checkbox"
                aria-checked={choice?.option.id === option.id}
                onPress={() => press(option)}
                style={styles.option}
              >
                <CheckboxMark
                  status={choice?.option.id === option.id}
                  color={theme['color-background-primary']}
                  uncheckedColor={theme['color-text-inactive']}
                />
                <Text style={[typography.body2Default, styles.text]}>{option.title}</Text>
              </Pressable>
              {choice?.option.id === option.id && option.other && (
                <Field
                  label={option.other.label ?? ''}
                  placeholder={option.other.placeholder}
                  value={choice.text}
                  onChangeText={(text) => setChoice({ option, text })}
                  multiline
                  numberOfLines={2}
                  autoCapitalize="none"
                  autoCorrect={false}
                />
              )}
            </View>
          ))}
        </View>
      ))}
    </PopupSheet>
  );
}

/**
 * The minimum height of 44 keeps an option with a short title easy to hit.
 */
const styles = StyleSheet.create({
  question: { marginTop: 8 },
  option: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  text: { flex: 1 },
});
