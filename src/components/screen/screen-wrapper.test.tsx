/*
 * Renders a wrapper with `loading` on and fires at a field and three buttons. Each handler notes
 * its name in `calls`, so one list shows which of them got through.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Button } from '@/components/base/button';
import { IconButton } from '@/components/base/icon-button';
import { Field } from '@/components/field/field';

import { ScreenWrapper } from './screen-wrapper';

test('while a screen sends, nothing sends again and going back still works', () => {
  const calls: string[] = [];
  const call = (name: string) => () => void calls.push(name);
  render(
    <ScreenWrapper loading>
      <IconButton icon="arrow-left" label="Back" onPress={call('back')} />
      <Field label="Code" onSubmitEditing={call('send')} />
      <Button title="Send" onPress={call('send')} />
      <Button title="Sign out" leaves onPress={call('leave')} />
    </ScreenWrapper>,
  );
  fireEvent(screen.getByLabelText('Code'), 'submitEditing');
  fireEvent.press(screen.getByText('Send'));
  fireEvent.press(screen.getByText('Sign out'));
  fireEvent.press(screen.getByLabelText('Back'));
  // Neither the submitted field nor the pressed button left a "send"; the button marked `leaves`
  // and the back arrow answer, in the order of the presses.
  expect(calls).toEqual(['leave', 'back']);
});
