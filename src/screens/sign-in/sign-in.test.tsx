/*
 * Renders whole screens against fakes for HTTP, alerts, storage, analytics and tracking, then
 * types and presses as a host would. The tests cover who is offered to sign up, how a failed
 * password change is repeated, and what becomes of referral codes and personal names. Answers must
 * be set before the press that triggers the request.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { handOver } from '@/navigation/routes/hand-over';
import { fakeAlerts } from '@/platform/alerts/fake';
import { fakeAnalytics } from '@/platform/analytics-bridge/fake';
import { fakeHttp } from '@/platform/http/fake';
import { fakeStorage } from '@/platform/storage/fake';
import { fakeTracking } from '@/platform/tracking-permission/fake';
import { renderScreen } from '@/test/screen';

import { LoginScreen } from './login-screen';
import { NewPasswordScreen } from './new-password-screen';
import { PersonalDetailsScreen } from './personal-details-screen';
import { PhoneLoginScreen } from './phone-login-screen';

const type = (field: string, text: string) => fireEvent.changeText(screen.getByTestId(field), text);
/**
 * The async act lets promises started by the press settle before the test goes on, so expectations
 * can follow directly.
 */
const press = (name: string) =>
  act(async () => void fireEvent.press(screen.getByRole('button', { name })));

const noAccount = { status: 0, message: 'No account' };
/**
 * Functions rather than values, because a fake answer has to be set inside the test that uses it.
 * The names double as the titles of the cases below.
 */
const answers = {
  'no account': () => fakeHttp.answer('validate', noAccount),
  'a blocked number': () => fakeHttp.answer('validate', {}, 403),
  'a gateway that is down': () => fakeHttp.answer('validate', {}, 502),
  'no network': () => fakeHttp.fail('validate'),
};

// The list of alerts is shared by the tests and read as a whole, so it starts empty each time.
beforeEach(() => {
  fakeAlerts.shown = [];
  fakeHttp.answer('phone_countries', { phone_countries: [] });
});

/**
 * An alert without buttons leaves an undefined entry, so it can't be mistaken for no alert at all.
 */
const buttonsOfAlert = () => fakeAlerts.shown.flatMap(({ buttons }) => buttons?.map((b) => b.text));

test.each<[keyof typeof answers, boolean]>([
  ['no account', true],
  ['a blocked number', false],
  ['a gateway that is down', false],
  ['no network', false],
])(
  'the newer login offers to sign up only for a number without an account: %s',
  async (what, offers) => {
    answers[what]();
    renderScreen(PhoneLoginScreen, 'LoginScreenAB');
    type('phoneNumber', '9876543210');
    await press('CONTINUE');
    expect(Boolean(screen.queryByText('Your phone number is not registered!'))).toBe(offers);
    // The offer comes in a modal and not as an alert, hence the empty list; the other cases end in
    // an alert with a single button.
    expect(buttonsOfAlert()).toEqual(offers ? [] : ['OK']);
  },
);

// This screen makes its offer in the alert itself, so the buttons alone tell the cases apart.
test.each<[keyof typeof answers, string[]]>([
  ['no account', ['Cancel', 'Sign up']],
  ['a gateway that is down', ['OK']],
  ['no network', ['OK']],
])('the older login offers it to whom the server refuses: %s', async (what, buttons) => {
  answers[what]();
  renderScreen(LoginScreen, 'NewLoginScreen');
  type('phoneNumber', '9876543210');
  await press('CONTINUE');
  expect(buttonsOfAlert()).toEqual(buttons);
});

// The first press fails at the password, the second changes it but fails at the cars, and the
// third repeats just the rest: two requests. A different password then makes a third.
test('a new password can be sent again when it failed, and is not when only the rest did', async () => {
  const tokens = handOver({ authToken: 'token-1' });
  renderScreen(NewPasswordScreen, 'ChangePasswordScreen', { tokens });
  const fill = (field: string, text: string) =>
    fireEvent.changeText(screen.getByLabelText(field), text);
  fill('Enter New Password', 'secret');
  fill('Confirm Password', 'secret');
  fakeHttp.answer('reset_password', { msg: 'Not now' }, 500);
  await press('SUBMIT');
  expect(screen.getByText('Not now')).toBeTruthy();
  fakeHttp.answer('reset_password', { status: true, user: { user_id: 1, auth_token: 'token-1' } });
  fakeHttp.fail('cars_list');
  await press('SUBMIT');
  await press('SUBMIT');
  expect(fakeHttp.sent('reset_password')).toHaveLength(2);
  fill('Enter New Password', 'other');
  fill('Confirm Password', 'other');
  await press('SUBMIT');
  expect(fakeHttp.sent('reset_password')).toHaveLength(3);
});

describe('the personal details', () => {
  const open = async () => {
    renderScreen(PersonalDetailsScreen, 'PersonalDetails', { phoneNumber: '9876543210' });
    await press('Have a referral code?');
  };

  // Three requests stay open and are answered in reverse, so AB arrives last. The screen must
  // still show the refusal of ABCD, the code in the field, while ABC is stored as the last typed
  // of the two accepted ones.
  test('show the answer to the last referral code, and keep the accepted one typed last', async () => {
    const release: Record<string, () => void> = {};
    fakeHttp.answer('verify_referral_code', ({ url }: { url: string }) => {
      const code = new URL(url).searchParams.get('referral_code')!;
      const status = code === 'AB' || code === 'ABC' ? 200 : 404;
      return new Promise((resolve) => {
        release[code] = () => resolve({ status, message: `About ${code}` });
      });
    });
    await open();
    for (const code of ['AB', 'ABC', 'ABCD']) await act(async () => void type('ref-code', code));
    for (const code of ['ABCD', 'ABC', 'AB']) await act(async () => release[code]());
    expect(screen.getByText('About ABCD')).toBeTruthy();
    // Waits on the real clock, so that a code stored with a delay has arrived before the storage
    // is read.
    await act(() => new Promise<void>((resolve) => setTimeout(resolve, 1100)));
    expect(fakeStorage.items.get('newUserReferralCode')).toBe('ABC');
  });

  test('stay out of the events of a host who refuses to be tracked', async () => {
    fakeTracking.status = 'denied';
    await open();
    type('name', 'Tara');
    fireEvent(screen.getByTestId('name'), 'blur');
    // Waiting for the event comes first; without it the next line would pass merely because
    // nothing had been sent yet.
    await waitFor(() => expect(fakeAnalytics.activities()).toContain('enter_name'));
    expect(JSON.stringify(fakeAnalytics.sent)).not.toContain('Tara');
    fakeTracking.status = 'unavailable';
  });
});
