/*
 * Runs the location screen against fake maps, requests and alerts, and checks what the handed-over
 * callback receives on confirmation. The first test holds requests open to control the order of
 * answers; the second makes the request fail.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { handOver } from '@/navigation/routes/hand-over';
import { fakeAlerts } from '@/platform/alerts/fake';
import { fakeHttp } from '@/platform/http/fake';
import { fakeMaps } from '@/platform/map/fake';
import { renderScreen } from '@/test/screen';

import { EditLocationScreen } from './edit-location-screen';

const span = { latitudeDelta: 0.01, longitudeDelta: 0.01 };
/**
 * An empty async act lets promises that are ready run on, along with the state changes they cause.
 */
const settled = () => act(async () => {});

function open() {
  const setLocation = jest.fn();
  const location = { latitude: 12.9, longitude: 77.6 };
  renderScreen(EditLocationScreen, 'EditLocation', {
    setLocation: handOver(setLocation),
    location,
    from: 'calculator',
  });
  return {
    setLocation,
    move: (latitude: number) =>
      act(() => fakeMaps['Sharing Location'].onSettled?.({ latitude, longitude: 77.6, ...span })),
    confirm: () => fireEvent.press(screen.getByText('confirm and proceed')),
  };
}

test('the address is that of the last place, however the map was moved', async () => {
  // Each request adds its resolver here, so the test decides when it is answered.
  const answers: ((body: object) => void)[] = [];
  fakeHttp.answer('/address', () => new Promise<object>((resolve) => answers.push(resolve)));
  const { setLocation, move, confirm } = open();
  move(1);
  move(2);
  move(3);
  await settled();
  // The moves to 2 and 3 came during the first request, so they wait and send nothing yet.
  expect(fakeHttp.sent('/address')).toHaveLength(1);
  confirm();
  answers[0]({ data: [{ lat: 1, lon: 77, display_name: 'First' }] });
  await settled();
  expect(setLocation).not.toHaveBeenCalled();
  // The place at 2 was overwritten while it waited and is never asked for.
  expect(fakeHttp.sent('/address')[1].url).toContain('lat=3&');
  // Coordinates sent as text, with lng for lon, are expected to come out as numbers.
  answers[1]({ data: [{ lat: '3.001', lng: '77.601', display_name: 'Third' }] });
  await settled();
  expect(setLocation.mock.calls).toEqual([
    [{ latitude: 3.001, longitude: 77.601, address: 'Third' }],
  ]);
});

test('without an address the place is the middle of the map', async () => {
  fakeAlerts.shown = [];
  fakeHttp.answer('/address', { message: 'No luck' }, 500);
  const { setLocation, move, confirm } = open();
  move(4);
  await settled();
  expect(fakeAlerts.shown).toMatchObject([{ title: 'Error Occurred', message: 'No luck' }]);
  confirm();
  await settled();
  expect(setLocation.mock.calls).toEqual([[{ latitude: 4, longitude: 77.6, address: undefined }]]);
});
