/*
 * Renders the carousel with small hand-made answers, run through the app's own parser first, and
 * checks what a press does to the cards, to the server and to the owner's handler. The fakes for
 * HTTP and analytics record what was sent.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { actionCardsAnswer } from '@/core/home/card-types';
import { fakeAnalytics } from '@/platform/analytics-bridge/fake';
import { fakeHttp } from '@/platform/http/fake';
import { playSandbox } from '@/test/sandbox';

import { HomeActionCarousal } from './home-action-carousel';

/**
 * Leaving out `app_page` makes a link that dismisses its card; with a page the press goes to the
 * owner.
 */
const link = (card_name: string | undefined, text: string, app_page?: number) => ({
  card_name,
  type: 'sub-card',
  heading: `About ${text}`,
  actions: [{ type: 'cta-text', text, app_page }],
});

/**
 * Hands back the live array that the press handler fills, so a test can read it again after
 * further presses.
 */
function show(...data: object[]) {
  playSandbox('two cars');
  const pressed: unknown[] = [];
  const { data: items } = actionCardsAnswer({ data })!;
  render(
    <HomeActionCarousal items={items} handleOnPress={(...press) => void pressed.push(press)} />,
  );
  return pressed;
}

test('a link without a screen puts away every card of its name, for good', async () => {
  const pressed = show(
    link('offer', 'Not now'),
    link('offer', 'Go', 51),
    link('price', 'Price', 40),
  );
  fireEvent.press(screen.getByText('Not now'));
  expect(screen.queryByText(/About (Not now|Go)/)).toBeNull();
  // Lets the pending promises run, so that the request has reached the fake before it is read.
  await act(async () => {});
  expect(fakeHttp.sent('save_action_cards')[0].url).toContain('key=offer');
  expect(pressed).toEqual([]);

  fireEvent.press(screen.getByText('Price'));
  // The page went in as the number 40 and comes out of the parser as text.
  expect(pressed).toEqual([[expect.objectContaining({ app_page: '40' }), 'price']]);
});

test('a card without a name stays', () => {
  show(link(undefined, 'Not now'));
  fireEvent.press(screen.getByText('Not now'));
  screen.getByText('About Not now');
});

test('a primary card shows only the figures that its name stands for', () => {
  const card = { type: 'primary-card', stats: [{ value: 1234, label: 'Views' }] };
  show(
    { ...card, card_name: 'view_search_rank_ctr' },
    { ...card, card_name: 'view_search_rank_ctr_new' },
    { ...card, card_name: 'welcome' },
  );
  // 1234 without decimals reads 1K, with two 1.23K. The third card's name has no figures, so it
  // adds no match.
  expect(screen.getAllByText(/K$/).map(({ props }) => props.children)).toEqual(['1K', '1.23K']);
  expect(fakeAnalytics.sent).toEqual([]);
});
