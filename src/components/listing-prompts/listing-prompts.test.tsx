/*
 * Checks the path from a press on the share button through the server's answer to a screen or a
 * popup. The HTTP fake holds the answer to `check_creation` and keeps what was sent, while the
 * recorded navigation shows where the host ended up. The popup is also tested alone, for which
 * button runs which handler, and the helper without a button, for its guard against a second call.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { creationCheck } from '@/core/listings/types';
import { store } from '@/core/store/store';
import { navigationService } from '@/navigation/routes/navigation-service';
import { fakeHttp } from '@/platform/http/fake';
import { recordNavigation } from '@/test/navigation';

import { BeforeCreateListingPopup } from './before-create-listing-popup';
import { handleFabActionHelper } from './handle-fab-action';
import { ShareCar } from './share-car';

const answer = (action_prompt?: object) => ({ status: true, action_prompt });
const dates = { name: 'DateTimeSelectionScreen', params: { btnAction: 'create_listing' } };

/**
 * Presses twice in a row, before the answer can arrive. The list is returned at once and fills as
 * navigation happens, so callers have to wait for it.
 */
function press(body: object) {
  fakeHttp.answer('check_creation', body);
  const visits = recordNavigation();
  render(
    <Provider store={store}>
      <ShareCar page="homepage" screenName="HomeScreen" />
    </Provider>,
  );
  fireEvent.press(screen.getByText('Share Car'));
  fireEvent.press(screen.getByText('Share Car'));
  return visits;
}

test.each([
  ['there is nothing to do before', answer()],
  ['the prompt has no cards', answer({ button_label: 'Add photos' })],
  ['the question fails', { status: false }],
])('two presses lead once to the dates when %s', async (_, body) => {
  const visits = press(body);
  await waitFor(() => expect(visits).toEqual([dates]));
  expect(fakeHttp.sent('check_creation')).toHaveLength(1);
});

test('a prompt, even one without cards in its list, leads where it says', async () => {
  // An empty `cards` still counts as a prompt, while the missing one in the table above doesn't.
  const visits = press(answer({ cards: [], button_label: 'Add photos', app_page: 39 }));
  const buttons = await screen.findAllByText('Add photos');
  fireEvent.press(buttons.at(-1)!);
  expect(visits).toEqual([{ name: 'UploadImagesStack', params: {} }]);
});

const revised = { title: 'Too dear', text: [] };

// The first entry is added to the prompt; the rest is the order of handlers when "Go" is pressed
// and then "Later". A plain prompt with a second button gives "Go" the skip and "Later" the
// action, and a `revised_card` turns that round.
test.each([
  [{}, 'action'],
  [{ button_label_2: 'Later' }, 'skip', 'action'],
  [{ revised_card: revised }, 'skip'],
  [{ revised_card: revised, button_label_2: 'Later' }, 'action', 'skip'],
  [{ revised_card: revised, skippable: true }, 'skip'],
])('with %j the buttons run %s and %s', (more, ...expected) => {
  const { action_prompt } = creationCheck(answer({ cards: [], button_label: 'Go', ...more }))!;
  const run: string[] = [];
  render(
    <BeforeCreateListingPopup
      isVisible
      data={action_prompt}
      onClose={() => {}}
      handleActionClick={() => run.push('action')}
      handleSkipActionClick={() => run.push('skip')}
    />,
  );
  fireEvent.press(screen.getAllByText('Go').at(-1)!);
  if (expected.length > 1) fireEvent.press(screen.getByText('Later'));
  expect(run).toEqual(expected);
});

test('the check without a button hands its prompt to the caller, once for two calls', async () => {
  fakeHttp.answer('check_creation', answer({ cards: [], app_page: 39 }));
  const visits = recordNavigation();
  const prompts: unknown[] = [];
  const check = () =>
    handleFabActionHelper({ navigate: navigationService.navigate }, ({ action_prompt }) =>
      prompts.push(action_prompt.app_page),
    );
  await Promise.all([check(), check()]);
  // One entry, since the second call returned at the flag; the number 39 has become text on the
  // way.
  expect(prompts).toEqual(['39']);
  expect(visits).toEqual([]);
});
