/*
 * Checks the sheet's points, its consent and its mount report, rendering through `show`, which
 * lays changes over one basic alert.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { BottomSheetAlert, type SheetAlert } from './bottom-sheet-alert';

const alert: SheetAlert = {
  sub_type: 'primary',
  main_text: 'Fit a tracker',
  description: ['A', 'B', 'C'],
  descriptionFirstPoint: 'X',
  cta: 'Confirm',
};

/**
 * `props` is spread last, so a test can replace `isVisible` and `onConfirm` as well.
 */
const show = (
  fields: Partial<SheetAlert>,
  props: Partial<ComponentProps<typeof BottomSheetAlert>> = {},
) =>
  render(
    <BottomSheetAlert alert={{ ...alert, ...fields }} isVisible onConfirm={jest.fn()} {...props} />,
  );

test.each([
  ['primary', 'XBC'],
  ['warning', 'ABC'],
  ['unknown', 'ABC'],
])('the points of the type %s', (sub_type, points) => {
  show({ sub_type });
  // The pattern matches texts of a single letter, which leaves out the heading and the button.
  // Spreading "XBC" gives X, B and C, so the order is checked too.
  expect(screen.getAllByText(/^[A-CX]$/).map(({ props }) => props.children)).toEqual([...points]);
});

test('the consent gates the main button', () => {
  const onConfirm = jest.fn();
  const onCheckboxClickCb = jest.fn();
  show({ checkbox_text: 'I agree' }, { onConfirm, onCheckboxClickCb, initCheckboxState: false });
  fireEvent.press(screen.getByText('Confirm'));
  expect(onConfirm).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('checkbox', { name: 'I agree' }));
  fireEvent.press(screen.getByText('Confirm'));
  expect(onConfirm).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByRole('checkbox', { name: 'I agree' }));
  // The callback gets the state after the press: true for the first, false for the second.
  expect(onCheckboxClickCb.mock.calls).toEqual([[true], [false]]);
  fireEvent.press(screen.getByText('Confirm'));
  // Still one call, because taking the tick away disables the button again.
  expect(onConfirm).toHaveBeenCalledTimes(1);
});

test('the mount is reported once, before the sheet is shown', () => {
  const onMountEvents = jest.fn();
  const { rerender } = show({}, { isVisible: false, onMountEvents });
  rerender(
    <BottomSheetAlert
      alert={alert}
      isVisible
      onConfirm={jest.fn()}
      onMountEvents={onMountEvents}
    />,
  );
  // The first render is hidden and already reports; showing the sheet later must not add a second
  // call.
  expect(onMountEvents).toHaveBeenCalledTimes(1);
});
