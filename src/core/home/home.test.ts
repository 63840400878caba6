/*
 * Drives the home thunks, selectors and slice together on a store, with a sandbox host behind the
 * fake HTTP module. Tests begin with `signIn`, which builds the store, picks a car and offers
 * `load` to fetch the parts in one go. They cover what the readers accept, data that belongs to
 * one car, the passing and acknowledging of popups, and the number for guests. `hold` keeps an
 * answer back, so that a test can act while a request is under way.
 */
import { createStore } from '@/core/store/store';
import { crashLines } from '@/platform/crash-log/fake';
import { fakeHttp } from '@/platform/http/fake';
import { hold, playSandbox } from '@/test/sandbox';

import type { HomeAlertPopup } from './alert-types';
import {
  AcknowledgeHomeAlertPopup,
  fetchAndSaveFeedbacksToShow,
  getSupportPhoneNumber,
  setNextAlertToShow,
  setPrimaryNumberAsSupportNumber,
  showNextFeedback,
} from './home-actions';
import * as parts from './home-parts';
import { alertPopup, carPart, isCarPartLoading, pendingFeedback } from './selectors';

/** A store whose host has picked his first car. */
function signIn(...who: Parameters<typeof playSandbox>) {
  crashLines.length = 0;
  const host = playSandbox(...who);
  const { dispatch, getState } = createStore();
  const pick = ({ id, qel } = host.cars[0]) =>
    dispatch({ type: 'SELECT_CAR', carId: id, qelId: qel.id });
  pick();
  // Calls the fetches that `home-parts` exports, so a new export there is covered at once, but
  // must accept a car id as its first argument or ignore it. Earnings go apart because
  // `GetEarnings` joins a list of ids, which a bare car id isn't.
  const load = async () => {
    const { fetchEarningIfNeeded, ...all } = parts;
    const { carId } = getState().App;
    const requests = Object.values(all).map((fetch) => dispatch((fetch as any)(carId)));
    await Promise.all([...requests, dispatch(fetchEarningIfNeeded([1, 2]))]);
  };
  return { host, dispatch, getState, pick, load };
}

/**
 * Acknowledging returns a boolean and not its promise, so there is nothing to await. A timer runs
 * after the pending promise callbacks, when the popup has been left.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve));

test.each(['two cars', 'Egypt', 'every popup of the home page'] as const)(
  'the app reads all that the server sends to the host "%s"',
  async (name) => {
    const { load } = signIn(name);
    await load();
    // The readers log values that they don't know, so an empty log means that nothing in the
    // sandbox's answers was passed over.
    expect(crashLines).toEqual([]);
  },
);

test('what the app doesn’t know is passed over and logged, and the rest lives', async () => {
  const { load, getState } = signIn('a home page with things that the app doesn’t know');
  await load();
  const { Home } = getState();
  // Compares what follows ", with the " in each line; sorting makes it independent of which
  // request ends first. `host_booking_denial` is a known name, but a survey without options is
  // dropped too.
  expect(crashLines.map((line) => line.split(', with the ')[1]).sort()).toEqual([
    'app_page 999',
    'popup_name birthday',
    'popup_name host_booking_denial',
    'section_name festival_offers',
    'title Wash Car',
    'title broken',
    'type festival_offers',
    'type slider',
  ]);
  expect(Home.homeSectionsInfo.data?.action_tools?.items).toHaveLength(5);
  expect(Home.homeAlertPopupsItems).toHaveLength(1);
  // it draws nothing, but the carousel counts it
  expect(Home.bannerInfo.banners).toHaveLength(3);
});

test('an answer without its list leaves the last one on show; alerts without one are a failure', async () => {
  const { dispatch, getState } = signIn('two cars');
  await dispatch(parts.fetchListingIfNeeded());
  fakeHttp.answer('/homepage/listings', {});
  // `misc_alerts` is missing, which `GetAlerts` takes for a failure even though the other list is
  // there.
  fakeHttp.answer('/homepage/alerts', { alert_cells: [] });
  await dispatch(parts.fetchListingIfNeeded());
  expect(getState().Home.listingItems).toHaveLength(2);
  await expect(dispatch(parts.fetchAlertIfNeeded())).rejects.toThrow();
  expect(getState().Home).toMatchObject({ alertFetching: false, alertError: expect.anything() });
});

describe('what belongs to one car', () => {
  const title = (state: ReturnType<ReturnType<typeof createStore>['getState']>) =>
    carPart('homeActionCards')(state).title;

  test('is never shown for another', async () => {
    const { host, pick, dispatch, getState } = signIn('two cars');
    const [one, other] = host.cars;
    await dispatch(parts.fetchHomeActionCardsIfNeeded(one.id));
    expect(title(getState())).toContain(one.name);
    pick(other);
    expect(title(getState())).toBeUndefined();
    // Nothing has been asked for the second car yet: a part held for another car counts as
    // loading, not as empty.
    expect(isCarPartLoading('homeActionCards')(getState())).toBe(true);
  });

  test('is asked for anew while another car’s answer is under way, which comes too late', async () => {
    const { host, pick, dispatch, getState } = signIn('two cars');
    const [one, other] = host.cars;
    const release = hold(`car_id=${one.id}`, { title: 'late' });
    const late = dispatch(parts.fetchHomeActionCardsIfNeeded(one.id));
    // The id as text finds the same running request, and the very same promise comes back.
    expect(dispatch(parts.fetchHomeActionCardsIfNeeded(String(one.id)))).toBe(late);
    pick(other);
    await dispatch(parts.fetchHomeActionCardsIfNeeded(other.id));
    // Now the first car's answer arrives last; its title "late" must not replace that of the
    // second.
    release();
    await late;
    expect(title(getState())).toContain(other.name);
    expect(isCarPartLoading('homeActionCards')(getState())).toBe(false);
  });

  test('holds for its feedbacks too, which open one by one and once', async () => {
    const { host, pick, dispatch, getState } = signIn('every popup of the home page');
    const load = () => dispatch(fetchAndSaveFeedbacksToShow(host.cars[0].id));
    await load();
    const [first, second] = getState().Home.feedbacksToShow;
    expect(pendingFeedback(getState())).toBe(first);
    dispatch(showNextFeedback());
    await load();
    expect(pendingFeedback(getState())).toEqual(second);
    // The state moves to car 5 while `load` still asks for the first car, so
    // `fetchAndSaveFeedbacksToShow` drops the answer and the old owner stays noted.
    pick({ ...host.cars[0], id: 5 });
    expect(pendingFeedback(getState())).toBeUndefined();
    await load();
    expect(getState().Home.feedbacksCarId).toBe(host.cars[0].id);
  });
});

describe('alert popups', () => {
  const show = async () => {
    const app = signIn('every popup of the home page');
    const load = () => app.dispatch(parts.fetchHomeAlertPopupsIfNeeded());
    await load();
    const current = () => alertPopup(app.getState()) as HomeAlertPopup;
    return { ...app, load, current };
  };

  test('come one after the other, and those that were passed don’t come back', async () => {
    const { dispatch, getState, load, current } = await show();
    const names = [];
    while (current()) {
      names.push(current().popup_name);
      expect(dispatch(setNextAlertToShow(current()))).toBe(true);
      // A refresh in the middle brings the passed popups again; their keys keep them out, so the
      // count stays at 18, the length of `popupNames`.
      if (names.length === 3) await load();
    }
    expect(names).toHaveLength(18);
    expect(getState().Home.alertToShow).toBe(18);
  });

  test('a second press does nothing more', async () => {
    const { dispatch, getState, current } = await show();
    const popup = current();
    expect([popup, popup].map((pressed) => dispatch(setNextAlertToShow(pressed)))).toEqual([
      true,
      false,
    ]);
    expect(getState().Home.alertToShow).toBe(1);
  });

  test('one that the server is being told about stays until it answers, a refresh apart', async () => {
    const { dispatch, getState, load, current } = await show();
    const popup = current();
    // The server will refuse, and the popup is left all the same, since `finally` moves on after a
    // failure too.
    const release = hold('acknowledge', { status: false });
    expect(dispatch(AcknowledgeHomeAlertPopup(popup, {}))).toBe(true);
    expect(dispatch(AcknowledgeHomeAlertPopup(popup, {}))).toBe(false);
    expect(current()).toBe(popup);
    await load();
    // The refresh leaves out a popup that is being acknowledged, so the next one shows before the
    // answer.
    expect(current()).not.toEqual(popup);
    release();
    await settled();
    expect(getState().Home.alertToShow).toBe(1);
    expect(fakeHttp.sent('acknowledge')).toMatchObject([{ method: 'POST', body: '{}' }]);
  });

  test.each([
    ['a screen’s code in the place of a path', { type: 'deeplink', url: '66' } as const],
    ['a path that leads to another server', { type: 'api_call', url: '//evil.example' } as const],
    ['no path', undefined],
  ])('one with %s moves on without a request', async (_, action) => {
    const { dispatch, current } = await show();
    const popup = current();
    // The copy keeps its `key`, by which the store recognises the popup, so a changed action still
    // leaves the original.
    dispatch(AcknowledgeHomeAlertPopup({ ...popup, cta: { action } }));
    await settled();
    expect(current()).not.toBe(popup);
    expect(fakeHttp.sent('acknowledge').concat(fakeHttp.sent('evil'))).toEqual([]);
  });
});

test('the number for guests is kept as the server has it, and is empty when it can’t be read', async () => {
  const { dispatch, getState } = signIn('two cars');
  await dispatch(setPrimaryNumberAsSupportNumber('+91 90000'));
  expect(getState().Home.supportNumber).toBe('+91 90000');
  // An answer without a `status` rejects before the dispatch, so the number stored earlier
  // survives.
  fakeHttp.answer('set_support_phone', {});
  await expect(dispatch(setPrimaryNumberAsSupportNumber('other'))).rejects.toEqual({});
  expect(getState().Home.supportNumber).toBe('+91 90000');
  // Unlike the failed write above, a failed read is caught and stores the empty text.
  fakeHttp.fail('support_phone_details');
  await dispatch(getSupportPhoneNumber());
  expect(getState().Home.supportNumber).toBe('');
});
