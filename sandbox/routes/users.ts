/*
 * Signs hosts up and in, and changes their passwords and phone numbers, within one world. Sign-up,
 * send_otp_sms and update each note a key of purpose and receiver in sentCodes; verify_otp needs
 * that key and removes it. A new number has to go through update first, which notes the host under
 * it, because hostOfCode looks there. Each successful sign-in ends in signedIn.
 */
import { forHost } from '../server/for-host';
import { Refusal, type Call, type Routes } from '../server/types';
import { areaState } from '../worlds/area-state';
import { host as makeHost, OTP } from '../worlds/hosts';
import type { Host, World } from '../worlds/types';

const PURPOSES = { signUp: '1001', newNumber: '1005' };

/** One-time passwords that were sent and not used yet, by their purpose and receiver. */
const sentCodes = areaState((_: World) => new Set<string>());
/** Numbers that a host wants to change to. */
const newNumbers = areaState((_: World) => new Map<string, Host>());

const prefixes = ['+91', '+20', '+84', '+62', '+63'];

/** As the app gets it: the phone number without its calling prefix, which stands beside it. */
function userOf({ user }: Host) {
  // A number with +91 is split into `+91` and the rest. With an unlisted prefix the number stays
  // whole and the prefix is empty.
  const prefix = prefixes.find((one) => user.phone.startsWith(one)) ?? '';
  return { ...user, phone: user.phone.slice(prefix.length), phone_e164: { prefix } };
}

const countries: Record<string, { country: string; city: string }> = {
  IN: { country: 'India', city: 'Bangalore' },
  EG: { country: 'Egypt', city: 'Cairo' },
  VN: { country: 'Vietnam', city: 'Ho Chi Minh City' },
  ID: { country: 'Indonesia', city: 'Jakarta' },
  PH: { country: 'Philippines', city: 'Manila' },
};

/**
 * A refusal travels with HTTP status 200 and is told by its body. The extra fields come last, so
 * they can replace status, as knownHost does with 0.
 */
const refuse = (message: string, more: object = {}) =>
  new Refusal(200, { status: false, msg: message, message, ...more });

/**
 * A missing text is read as empty, because Buffer.from throws on undefined.
 */
const unbase64 = (text: string) => Buffer.from(text ?? '', 'base64').toString('utf8');

function findHost({ hosts }: World, name: string | undefined) {
  // The name is a full phone number or an e-mail. Testing it first keeps a missing one from
  // matching a user whose e-mail is undefined.
  const found = name && hosts.find(({ user }) => [user.phone, user.email].includes(name));
  if (found && found.account.blocked) throw new Refusal(403, {});
  return found || undefined;
}

/**
 * An account that was made but not verified yet counts as not found here.
 */
function knownHost(world: World, name: string | undefined): Host {
  const found = findHost(world, name);
  if (found?.account.verified) return found;
  throw refuse('User not found. Please sign up.', {
    status: 0,
    error_code: 1002,
    error_title: 'No account',
  });
}

/** Signed in: from now on the device has this host's switches too. */
function signedIn(world: World, host: Host) {
  host.account.verified = true;
  // Switches of the same name are replaced and the others stay, also those of a host who signed in
  // earlier.
  Object.assign(world.abTest, host.abTest);
  return { status: true, user: userOf(host) };
}

function hostOfCode({ world, query }: Call): Host | undefined {
  // A new number belongs to no user until it is verified, so findHost could not find its host.
  if (query.request_code === PURPOSES.newNumber) return newNumbers(world).get(query.phone);
  return findHost(world, query.phone ?? query.email);
}

export const userMainRoutes: Routes = {
  'POST /v4/users/signup': ({ world, body }) => {
    const { phone, email, name, country_code, locale, city } = body;
    const taken = findHost(world, phone) ?? findHost(world, email);
    // An unverified account does not stand in the way: it is replaced below, so an unfinished
    // sign-up can be repeated.
    if (taken?.account.verified) throw refuse('An account with this phone or e-mail exists.');
    // If the highest id is 300, the new one is 400. The world needs at least one host, as the
    // maximum of nothing is -Infinity.
    const id = Math.max(...world.hosts.map(({ user }) => user.user_id)) + 100;
    // A city from the body replaces the one that the country code brings, because it is spread
    // later.
    const made = makeHost({
      id,
      name,
      phone,
      locale,
      ...countries[country_code],
      ...(city && { city }),
      home: { bookings: false },
      account: { verified: false },
    });
    made.user.email = email;
    world.hosts = [...world.hosts.filter((host) => host !== taken), made];
    // Sign-up counts as sending the first code, so verify_otp works without a call of
    // send_otp_sms.
    sentCodes(world).add(`${PURPOSES.signUp} ${phone}`);
    return { status: true, user: userOf(made) };
  },

  'POST /v4/users/login': ({ world, body }) => {
    const host = knownHost(world, body.phone ?? body.email);
    if (unbase64(body.password) !== host.account.password) throw refuse('Wrong password');
    return signedIn(world, host);
  },

  'POST /v4/users/social_login': ({ world, body }) => {
    const apple = body.provider === 'apple' && body.jwt ? world.hosts[0] : undefined;
    return signedIn(world, apple ?? knownHost(world, body.email));
  },

  'GET /v4/users/validate': ({ world, query }) => {
    // The answer's code tells which kind of name was given: 2 for the e-mail, 1 for the phone.
    const host = knownHost(world, query.association_id);
    return {
      status: true,
      association_code: query.association_id === host.user.email ? 2 : 1,
      show_captcha: host.account.wantsCaptcha,
    };
  },

  'POST /v4/users/send_otp_sms': (call) => {
    const { world, query } = call;
    const host = hostOfCode(call);
    if (!host) throw refuse('User not found. Please sign up.', { status: 0 });
    if (host.account.wantsCaptcha && !query.captcha_token) throw refuse('Please solve the captcha');
    // Must be built just as in verify_otp. Asking twice leaves one key, since this is a set.
    sentCodes(world).add(`${query.request_code} ${query.phone ?? query.email}`);
    return { status: true, message: 'OTP sent' };
  },

  'POST /v4/users/verify_otp': (call) => {
    const { world, query } = call;
    const receiver = query.phone ?? query.email;
    const code = `${query.request_code} ${receiver}`;
    const host = hostOfCode(call);
    if (!host || !sentCodes(world).has(code) || query.otp !== OTP) {
      throw refuse('The OTP is incorrect', { error_title: 'Incorrect OTP' });
    }
    // A code works once; after a wrong OTP the key stays, so the host can try again.
    sentCodes(world).delete(code);
    // The old number holds until this point. The change comes before signedIn, so the answer shows
    // the new one.
    if (query.request_code === PURPOSES.newNumber) host.user.phone = receiver;
    return signedIn(world, host);
  },

  ...forHost({
    'POST /v4/users/reset_password': ({ world, host, query }) => {
      host.account.password = unbase64(query.password);
      return signedIn(world, host);
    },

    'POST /v4/users/update': ({ world, host, query }) => {
      // This also refuses the host's own present number.
      if (findHost(world, query.phone)) throw refuse('This phone number has an account already.');
      newNumbers(world).set(query.phone, host);
      sentCodes(world).add(`${PURPOSES.newNumber} ${query.phone}`);
      return { status: true, message: 'OTP sent' };
    },

    'POST /v4/users/details': ({ host }) => ({ status: true, ...userOf(host) }),
  }),

  // what the phone's own services would answer
  'POST /phone-services/social-sign-in': ({ world, body }) => world.socialAccounts[body.question],
};

export const userServiceRoutes: Routes = forHost({
  'GET /app_configuration': ({ host }) => ({
    status: true,
    sendbird_participant_id: `host-${host.user.user_id}`,
    user: { name: host.user.name },
  }),
});
