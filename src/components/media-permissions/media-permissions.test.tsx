/*
 * Checks when the permission widgets ask, what they show for an answer, and that a lookup asks
 * nothing. The fake holds an answer for each permission and records the requests, and the shared
 * `device` object is changed in place to play other Android versions.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';

import { fakeApp } from '@/platform/app/fake';
import { device } from '@/platform/device';
import { fakePermissions } from '@/platform/permissions/fake';
import type { PermissionAnswer } from '@/platform/permissions/types';

import { CameraPermission, useCheckCameraPermission } from './camera-permission';
import { SilentWritePermission, WritePermission } from './write-permission';

/**
 * Copied before the first test, as the tests change the one `device` object that the widgets read.
 */
const system = { platform: device.platform, osVersion: device.osVersion };
// `void` drops the object that `Object.assign` returns, since Jest wants a hook to return a
// promise or nothing.
afterEach(() => void Object.assign(device, system));

/**
 * Lets the promise of the request settle and its state be drawn before a test looks.
 */
const settled = () => act(async () => {});

// On 14 the question is left out, so the stored refusal is never read and no button appears.
// "unavailable" is asked for but offers no settings either.
test.each<[string, PermissionAnswer, number, boolean]>([
  ['14', 'denied', 0, false],
  ['8.1.0', 'granted', 1, false],
  ['10', 'denied', 1, true],
  ['10', 'blocked', 1, true],
  ['10', 'unavailable', 1, false],
])('Android %s, storage %s: %i questions, button %s', async (osVersion, answer, asked, button) => {
  Object.assign(device, { platform: 'android', osVersion });
  fakePermissions.answers.storage = answer;
  const granted = jest.fn();
  render(<WritePermission onPermissionGranted={granted} />);
  await settled();
  expect(fakePermissions.requested).toHaveLength(asked);
  expect(granted).toHaveBeenCalledTimes(answer === 'granted' ? 1 : 0);
  expect(screen.queryByText('Enable Gallery Access') !== null).toBe(button);
});

test('a refused camera leads to the settings, unless the screen has its own way', async () => {
  // A request that fails counts as refused, hence the button.
  fakePermissions.answers.camera = new Error('no activity');
  const { rerender } = render(<CameraPermission />);
  await settled();
  fireEvent.press(screen.getByText('Enable Camera Access'));
  expect(fakeApp.opened).toEqual(['settings:']);
  rerender(<CameraPermission showEnableCamera={false} />);
  expect(screen.toJSON()).toBeNull();
});

test('the camera can be looked up without a question', async () => {
  fakePermissions.answers.camera = 'blocked';
  const { result } = renderHook(useCheckCameraPermission);
  expect(result.current).toEqual(['']);
  await settled();
  expect(result.current).toEqual(['BLOCKED']);
  expect(fakePermissions.requested).toEqual([]);
});

test('the silent one asks and shows nothing', async () => {
  Object.assign(device, { osVersion: '10' });
  fakePermissions.answers.storage = 'denied';
  render(<SilentWritePermission />);
  await settled();
  expect(fakePermissions.requested).toEqual(['storage']);
  expect(screen.toJSON()).toBeNull();
});
