/*
 * Sample fields in their various states, each wrapped with state of its own so that it can be
 * typed into.
 */
import { type ComponentProps, useState } from 'react';
import { Text } from 'react-native';

import { longText, type Samples } from '@/components/samples';
import { typography } from '@/theme/typography';

import { Field } from './field';

/**
 * Returns a component, not an element, since the state needs one to live in. The given value is
 * only the first text; the wrapper's value and onChangeText come after the spread and win over any
 * passed in.
 */
const filled = ({ value = '', ...props }: ComponentProps<typeof Field>) =>
  function Filled() {
    const [text, setText] = useState(value);
    return <Field {...props} value={text} onChangeText={setText} />;
  };

export const fieldSamples: Samples = {
  Empty: filled({ label: 'Your name', placeholder: 'As on your licence' }),
  'With a hint': filled({ label: 'Email', hint: 'We send your statements there', value: 'a@b.c' }),
  Wrong: filled({ label: 'Email', error: 'An email address has an @', value: 'asha.example' }),
  'Long texts': filled({ label: longText, error: longText, value: longText }),
  'Digits of every keypad': filled({
    label: 'Mobile number',
    digits: true,
    value: '1001234567',
    left: <Text style={[typography.body1Secondary, { marginStart: 12 }]}>+20</Text>,
  }),
  Password: filled({ label: 'Password', secureTextEntry: true, value: 'correct horse' }),
};
