/*
 * Presses play, then takes the video out of view or leaves the screen, and expects the preview
 * back both times.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { VideoPlayer } from './video-player';

test('a video stops when it is swiped away, and when its screen is left', () => {
  // Keeps the listener that the player registers, so the test can set off the blur itself.
  let leave = () => {};
  const addListener = (_: string, listener: () => void) => {
    leave = listener;
    return () => {};
  };
  const draw = (isInView: boolean) => (
    <NavigationContext value={{ addListener } as never}>
      <VideoPlayer video="aqz-KE-bpKQ" label="Handover" isInView={isInView} />
    </NavigationContext>
  );
  // This button exists only while the video is closed.
  const start = () => fireEvent.press(screen.getByLabelText(/play.*Handover/i));
  render(draw(true));
  start();
  expect(screen.queryByLabelText(/play.*Handover/i)).toBeNull();
  screen.rerender(draw(false));
  // Coming back into view doesn't restart the video, so it needs another press.
  screen.rerender(draw(true));
  start();
  act(leave);
  screen.getByLabelText(/play.*Handover/i);
});
