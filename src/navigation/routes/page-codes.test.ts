/*
 * Checks the two routers that turn a server's page code into a screen, and the route names that
 * codes have for callers. Codes 0 to 99 run through each in two countries and the outcomes are
 * counted; single cases then pin down parameters, addresses and actions other than navigation.
 * Navigation ends up in `visits`, renewed before each test, while the store is shared and gets its
 * country back after each.
 */
import { apiEndpoints } from '@/core/api/endpoints';
import { store } from '@/core/store/store';
import { fakeAnalytics } from '@/platform/analytics-bridge/fake';
import { fakeApp } from '@/platform/app/fake';
import { fakeBrowser } from '@/platform/browser/fake';
import { fakeHttp } from '@/platform/http/fake';
import { recordNavigation } from '@/test/navigation';

import { handleHomeNavigationChange, type HomeRouteRequest } from './home-page-codes';
import { navigationService } from './navigation-service';
import { appPageToScreenName, handleNavigationChange } from './page-codes';

const { navigate } = navigationService;
const allCodes = Array.from({ length: 100 }, (_, code) => code);
/**
 * Codes 25 and 65 open only with a web address in `pdfSource` and `url`. Were both refused, the
 * screens' router would still know 47 codes but make 44 visits.
 */
const given = { url: 'https://a.example', pdfSource: 'https://a.example/1.pdf', car_id: 4 };

let visits: ReturnType<typeof recordNavigation>;
beforeEach(() => {
  visits = recordNavigation();
});

const liveIn = (country: string) =>
  store.dispatch({ type: 'USER_SELECTED_LOCALE_RECEIVE', info: { country, locale: 'en' } });
// The store outlives a test, so Egypt would otherwise carry over. `void` drops the dispatched
// action, since Jest accepts only undefined or a promise from a hook.
afterEach(() => void liveIn('India'));

const home = () => ({
  navigate,
  handleFabActionNew: jest.fn(),
  feedBackNavigator: jest.fn(),
});

describe.each(['India', 'Egypt'])('in %s', (country) => {
  beforeEach(() => void liveIn(country));

  test('every code of the screens’ router opens a screen, and no other does', () => {
    const known = allCodes.filter(
      (code) => handleNavigationChange(navigate, code, given) !== false,
    );
    expect(known).toHaveLength(47);
    // The 32 codes that pass parameters, 12 that don't and 2 web pages make 46; 57 is known too
    // but opens nothing.
    expect(visits).toHaveLength(46);
  });

  test('every name of a code is a route that the host can open', () => {
    const names = allCodes.map(appPageToScreenName).filter((name) => name !== '');
    // The two tables hold 44 codes; less 7 nameless ones, plus 4 for feedback, that makes 41.
    // `openRoute` drops a name without a place, so one that a country lacks would lower the visits
    // below.
    expect(names).toHaveLength(41);
    names.forEach((name) => navigate(name as 'HomeScreen'));
    expect(visits).toHaveLength(41);
  });

  test('every code of the home screen’s router does something, and no other does', async () => {
    const answers = await Promise.all(
      allCodes.map((app_page) =>
        handleHomeNavigationChange({ app_page, url: given.url, blog_url: given.url }, home()),
      ),
    );
    // 0 stands for no code
    expect(answers.filter((answer) => answer !== false)).toHaveLength(56);
    // Fewer than the 56 codes answered, as some act without navigation: 14 goes to the app store,
    // 24 to the feedback callback.
    expect(visits).toHaveLength(45);
  });
});

test('a number and its text are one code, and the screen gets a copy', () => {
  const params = { numberOfDays: 3 };
  handleNavigationChange(navigate, 6, params);
  handleNavigationChange(navigate, '6', params);
  params.numberOfDays = 9;
  const visit = { name: 'DateTimeSelectionStack', params: { numberOfDays: 3 } };
  expect(visits).toEqual([visit, visit]);
});

test('some codes leave the caller’s parameters out', () => {
  // Codes 30 and 31 are absent because their routes are aliases, which `openRoute` replaces with
  // `CustomWebView` and parameters of its own.
  const left = [37, 49, 52, 53, 55, 66, 67, 68, 70, 77];
  left.forEach((code) => handleNavigationChange(navigate, code, given));
  expect(visits.filter(({ params }) => params)).toEqual([]);
  handleNavigationChange(navigate, 30, given);
  const bank = { url: apiEndpoints.GET_BANK_PAGE_URL, title: '', setCity: true };
  expect(visits.at(-1)).toEqual({ name: 'CustomWebView', params: bank });
});

test.each(['file:///data/secret', 'javascript:alert(1)', ''])(
  '%j is opened by no code',
  async (url) => {
    handleNavigationChange(navigate, 25, { pdfSource: url });
    handleNavigationChange(navigate, 65, { url });
    for (const app_page of [11, 25, 65]) {
      await handleHomeNavigationChange({ app_page, url, blog_url: url }, home());
    }
    expect(visits).toEqual([]);
    expect(fakeBrowser.opened).not.toContain(url);
  },
);

// Each row holds a request, the route and its parameters. The second takes its code from `appPage`
// as `app_page` is 0; in the third, 38 leads elsewhere than the `MulticarStack` of the screens'
// router.
test.each<[HomeRouteRequest, string, unknown]>([
  [
    { app_page: '8', confirmation_key: 'B7', listing_id: 12 },
    'HomeBookingDetailsScreen',
    { bookingId: 'B7', listingId: 12, carLicense: undefined, shouldFetch: true },
  ],
  [{ app_page: 0, appPage: '27', car_id: 5 }, 'CarRatingsScreen', { carId: 5 }],
  [{ app_page: 38 }, 'MulticarDetails', undefined],
])('home makes the parameters from %j', async (request, name, params) => {
  await handleHomeNavigationChange(request, home());
  expect(visits).toEqual([{ name, params }]);
});

test('a survey, the store and the incentive page', async () => {
  const actions = home();
  await handleHomeNavigationChange({ app_page: 24 }, actions);
  expect(actions.feedBackNavigator).toHaveBeenCalledWith({
    touchPoint: 'booking_end',
    bookingId: '',
  });
  await handleHomeNavigationChange({ app_page: 14 }, actions);
  expect(fakeApp.opened.at(-1)).toBe('market://details?id=com.velmora.pelio');
  fakeHttp.answer('incentive_details', { status: true });
  await handleHomeNavigationChange({ app_page: 26 }, actions);
  expect(fakeBrowser.opened.at(-1)).toMatch(/\/in\/host\/en\?city=bangalore&$/);
  expect(fakeAnalytics.sent.at(-1)?.properties.activity).toBe('pn_app_page__26');
});
