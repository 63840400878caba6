/*
 * Tests the support chat at three points: the script text that goes into the page, the choice of
 * which links leave it, and the details the script holds about the host. The first test runs the
 * generated script against a small fake document, the second calls the link rule directly, and the
 * third draws the screen with a real store and reads the script from the fake web view.
 */
import { NavigationRouteContext } from '@react-navigation/native';
import { render } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { createStore } from '@/core/store/store';
import { fakeApp } from '@/platform/app/fake';
import { fakeWebViews } from '@/platform/web-view/fake';

import { pageScript } from './page-script';
import { Freshchat } from './support-chat-screen';
import { shouldLoad } from './use-support-chat';

test('nothing that a host is called can end the script or run in it', () => {
  // The name holds what could break out of a script: both kinds of quotes, a closing tag, a line
  // separator and a template placeholder.
  const customer = { 'cstmr::nm': `O'Neil "X" </script>\u2028 \${alert(1)}`, qelId: undefined };
  const text = pageScript({ client: 'c', botHash: 'b', customer });
  expect(text).not.toMatch(/<\/script|\u2028/i);

  const inserted: any[] = [];
  const document = {
    // Answers with whatever was inserted first, so the second run finds the script in place and
    // stops.
    getElementById: () => inserted[0],
    createElement: () => ({
      setAttribute: () => {},
      addEventListener(this: any, _: string, loaded: () => void) {
        // Kept, so that the test itself decides when the script counts as loaded.
        this.loaded = loaded;
      },
    }),
    getElementsByTagName: () => [
      { parentNode: { insertBefore: (script: object) => inserted.push(script) } },
    ],
  };
  let told: unknown;
  const window = {
    Freshbots: { initiateWidget: (options: any) => (told = options.getClientParams()) },
  };
  // Runs the text as code, with the two fakes in the place of the page's globals. A syntax error
  // in the script would fail the test here.
  const run = () => new Function('document', 'window', text)(document, window);
  run();
  run();
  expect(inserted).toHaveLength(1);
  inserted[0].loaded();
  // The escapes exist only in the text: once the script has run, the name is again exactly what
  // went in.
  expect(told).toEqual({ 'cstmr::nm': customer['cstmr::nm'] });
});

// An undefined second value means that the link stays in the page and nothing is opened. An
// address under the app's prefix comes out with the app's scheme, another one on the same host
// unchanged.
test.each([
  [
    'https://host.velmora.example/pelio/account/bankdetails',
    'peliobyvelmora://account/bankdetails',
  ],
  ['https://host.velmora.example/help', 'https://host.velmora.example/help'],
  ['tel:+9180', 'tel:+9180'],
  ['https://elsewhere.example/', undefined],
])('the chat’s link %s opens %s', (address, opened) => {
  fakeApp.reset();
  expect(shouldLoad(address)).toBe(opened === undefined);
  expect(fakeApp.opened).toEqual(opened ? [opened] : []);
});

test('opened from a booking, the chat is about that booking and its car', () => {
  const store = createStore();
  const items = [
    { id: 1, license: 'KA01' },
    { id: 2, license: 'KA02' },
  ];
  store.dispatch({ type: 'CAR_RECEIVE', items });
  // Car 1 is the chosen one in the app, while the booking below names car 2, so the two sources
  // can be told apart.
  store.dispatch({ type: 'SELECT_CAR', carId: 1, qelId: 9 });
  const chatOf = (params: object) => {
    render(
      <Provider store={store}>
        <NavigationRouteContext value={{ key: 'chat', name: 'FreshChat', params }}>
          <Freshchat />
        </NavigationRouteContext>
      </Provider>,
    );
    return fakeWebViews.page?.script;
  };
  // The route brings the id as the text '2' and the store holds the number 2; the match must
  // bridge that.
  const booking = chatOf({ bookingId: 'B7', carId: '2', isFromBookingDetails: true });
  expect(booking).toContain('"car_license":"KA02"');
  expect(booking).toContain('"appbookingid":"B7"');
  // Without a booking the car chosen in the store counts, hence KA01.
  const general = chatOf({ bookingId: '', isFromBookingDetails: false });
  expect(general).toContain('"car_license":"KA01"');
  expect(general).not.toContain('appbookingid');
});
