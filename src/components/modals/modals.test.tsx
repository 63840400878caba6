/*
 * Drives the real modal provider the way a screen does, with a real store underneath and fakes for
 * alerts, analytics and HTTP. `setUp` fills a fresh store, renders a screen that draws nothing but
 * keeps what `useModals` gives it, and returns `call` to open or close a modal from outside.
 * Presses then go through the rendered text, and the outcome is read from the store, the fakes or
 * the spy on navigation. Where an answer or a report comes later, a test has to await `settled`
 * before it looks.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { createStore } from '@/core/store/store';
import { navigationService } from '@/navigation/routes/navigation-service';
import { fakeAlerts } from '@/platform/alerts/fake';
import { fakeAnalytics } from '@/platform/analytics-bridge/fake';
import { fakeHttp } from '@/platform/http/fake';

import { type Modals, useModals } from './modal-context';
import { ModalProvider } from './modal-provider';

/**
 * Only Velen contains "ve" in any case: Corvo and Vireo have a v, but no e right after it. The
 * search test depends on that.
 */
const names = ['Aster', 'Nimbus', 'Corvo', 'Lumen', 'Velen', 'Vireo'];
/**
 * The result follows the order of `names`, not the order on the screen, so comparisons with
 * `toEqual` say nothing about how the list is sorted.
 */
const seen = () => names.filter((name) => screen.queryByText(name));
/**
 * An empty async `act` lets promises that are already under way resolve and flushes the state
 * updates they cause.
 */
const settled = () => act(async () => {});

/** The provider with so many cars in the store, and what a screen gets from it. */
function setUp(count = 2) {
  const store = createStore();
  // Ids count up from 11 and licences from KA00. Only the second car, Nimbus with id 12, gets
  // status 2; the tests use it as the inactive one.
  const items = names.slice(0, count).map((name, index) => ({
    id: 11 + index,
    name,
    license: `KA0${index}`,
    status: index === 1 ? 2 : 1,
  }));
  store.dispatch({ type: 'CAR_RECEIVE', items, heading: {} });
  // Filled while `Screen` renders and read again at each `call`, so an opener comes from the
  // latest render. The empty object is gone by the time `setUp` returns.
  let modals = {} as Modals;
  const Screen = () => {
    modals = useModals();
    return null;
  };
  render(
    <Provider store={store}>
      <ModalProvider>
        <Screen />
      </ModalProvider>
    </Provider>,
  );
  return { store, call: (open: (modals: Modals) => void) => act(() => open(modals)) };
}

/**
 * One spy serves the whole file and replaces the navigation with nothing, so no navigator has to
 * be rendered. Its calls are cleared before each test, or `not.toHaveBeenCalled` would see those
 * of an earlier one.
 */
const opened = jest.spyOn(navigationService, 'navigate').mockImplementation(() => {});
beforeEach(() => opened.mockClear());

describe('selecting a car', () => {
  test('many cars can be searched by name, in any case', () => {
    const { store, call } = setUp(6);
    call(({ openCarList }) => openCarList());
    const field = screen.getByLabelText('Search by car name or license');
    fireEvent.changeText(field, 'VE');
    expect(seen()).toEqual(['Velen']);
    // a fresh list from the server leaves the search as it is
    act(
      () =>
        void store.dispatch({
          type: 'CAR_RECEIVE',
          items: [...store.getState().Car.items],
          heading: {},
        }),
    );
    expect(seen()).not.toContain('Aster');
    fireEvent.changeText(field, 'KA00');
    expect(seen()).toEqual([]);
    fireEvent.changeText(field, '');
    expect(seen()).toEqual(names);
  });

  test('an inactive car can’t be picked', () => {
    const { store, call } = setUp();
    call(({ openCarList }) => openCarList());
    fireEvent.press(screen.getByText('Nimbus'));
    expect(store.getState().App.carId).toBeNull();
  });

  test('a car without its baseline profile leads there', async () => {
    const { store, call } = setUp();
    // The answer has to be in place before the press, because the press is what starts the check.
    fakeHttp.answer('baseline_profile_check', { data: { is_baseline_complete: false } });
    call(({ openCarList }) => openCarList());
    fireEvent.press(screen.getByText('Aster'));
    await settled();
    expect(store.getState().App.carId).toBe(11);
    expect(opened).toHaveBeenCalledWith('AppStack', { screen: 'BaselineProfileStack' });
  });

  test('an answer for a car that is no longer selected moves nobody', async () => {
    const { store, call } = setUp();
    fakeHttp.answer('baseline_profile_check', { data: { is_baseline_complete: false } });
    call(({ openCarList }) => openCarList());
    fireEvent.press(screen.getByText('Aster'));
    // Car 12 is selected after the press on Aster (11) but before `settled` lets the answer
    // through. With the two steps swapped, the answer would arrive while 11 is still selected.
    act(() => void store.dispatch({ type: 'SELECT_CAR', carId: 12, qelId: '' }));
    await settled();
    expect(opened).not.toHaveBeenCalled();
  });

  test('a failed check is told, and the car stays selected', async () => {
    const { store, call } = setUp();
    fakeHttp.answer('baseline_profile_check', { msg: 'No such car' }, 422);
    call(({ openCarList }) => openCarList());
    fireEvent.press(screen.getByText('Aster'));
    await settled();
    expect(fakeAlerts.shown.at(-1)).toMatchObject({
      title: 'Error Occurred',
      message: 'No such car',
    });
    expect(store.getState().App.carId).toBe(11);
  });
});

test('the last ticked car stays ticked, and every press is reported', async () => {
  const { call } = setUp();
  const changes: unknown[] = [];
  // Kept in a variable to show at the end that the filter works on a copy and leaves the caller's
  // array as it was.
  const given = [11];
  call(({ openCarFilter }) =>
    openCarFilter({ earningCarIds: given, handleChange: (ids) => changes.push(ids) }),
  );
  // Starting from [11], the first press on Aster changes nothing, as it is the last one ticked.
  // Nimbus gives [11, 12], Aster off gives [12], and Aster on again goes to the end: [12, 11].
  // That makes three changes but four reported presses.
  for (const name of ['Aster', 'Nimbus', 'Aster', 'Aster']) fireEvent.press(screen.getByText(name));
  await settled();
  expect(changes).toEqual([[11, 12], [12], [12, 11]]);
  expect(given).toEqual([11]);
  expect(fakeAnalytics.activities()).toEqual(Array(4).fill('select_your_car'));
});

test('a popover shows what it is given until it is closed', () => {
  const { call } = setUp();
  call(({ openPopover }) => openPopover(<Text>Change</Text>, {}));
  // Opened again without a close in between: the new content takes the place of the old instead of
  // joining it.
  call(({ openPopover }) => openPopover(<Text>Cancel</Text>, {}));
  expect(screen.queryByText('Change')).toBeNull();
  expect(screen.getByText('Cancel')).toBeTruthy();
});

test('the explanation of home delivery reports each opening and each close', async () => {
  const { call } = setUp();
  call(({ openHomeDeliveryInfo }) => openHomeDeliveryInfo());
  expect(screen.getByText('What is home delivery?')).toBeTruthy();
  call(({ closeHomeDeliveryInfo }) => closeHomeDeliveryInfo());
  await settled();
  expect(fakeAnalytics.activities()).toEqual(['HD_popup_open', 'HD_popup_collapse']);
});
