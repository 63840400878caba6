/*
 * Checks the visitors' calls against a fake HTTP layer: what goes out, what a refusal does, and
 * what the readers keep of an answer. Answers are set with `fakeHttp.answer`, except for the
 * landing page's sections, which come from what `playSandbox` sets up. The last table checks
 * addresses alone and makes no request.
 */
import { fakeHttp } from '@/platform/http/fake';
import { fakeStorage } from '@/platform/storage/fake';
import { playSandbox } from '@/test/sandbox';

import { faqPageFor } from './faq-page';
import { onboardingApi } from './onboarding-api';

test.each([
  [
    'the landing page of nowhere',
    () => onboardingApi.GetNewLandingPage('', '', ''),
    'GET /v2/host_onboardings/get_landing_page',
    'city=bangalore&locale=en&country=india',
  ],
  [
    'the questionnaire',
    () => onboardingApi.GetOnboardingQuestionnaire('hi'),
    'GET /v2/host_onboardings/onboarding_questionnaire',
    'locale=hi',
  ],
  [
    'a choice',
    () => onboardingApi.SaveOnboardingChoices(),
    'POST /v2/host_onboardings/save',
    'locale=en&country=india&customer_type=retail&has_car=0',
  ],
  [
    'the car form',
    () => onboardingApi.GetCarForm({ stage: 'multicar' }),
    'GET /v1/car_onboardings/get_car_form',
    'stage=multicar',
  ],
])('%s is asked for without a session', async (_, call, path, query) => {
  // A token is stored on purpose: the header names checked below then show that the call leaves it
  // out, not merely that there was none to send.
  fakeStorage.items.set('vl-auth-token', 'secret');
  fakeHttp.answer('', { status: true });
  await call();
  const [{ method, url, body, headers }] = fakeHttp.requests;
  expect(`${method} ${new URL(url).pathname}`).toBe(path);
  // The query must be the very end of the address, so the order of its fields counts and nothing
  // may follow. For the car form this shows that the caller's `stage` replaces the default
  // 'onboarding'.
  expect(url.endsWith(`&codepush_version=&${query}`)).toBe(true);
  expect(body).toBeUndefined();
  expect(Object.keys(headers)).toEqual(['Accept', 'Content-Type', 'tenant']);
});

test('a refused car form rejects', async () => {
  // A false `status` rejects here because the car form is asked for with `accept: 'strict'`; the
  // other calls ask with 'open'.
  fakeHttp.answer('/get_car_form', { status: false, msg: 'no' });
  await expect(onboardingApi.GetCarForm()).rejects.toMatchObject({ msg: 'no' });
});

test('what the pages can draw is read, whatever stands beside it', async () => {
  playSandbox('no car yet');
  const sections = await onboardingApi.GetNewLandingPage('cairo', 'ar', 'egypt');
  expect(sections.map(({ key }) => key)).toEqual([
    'start_entrepreneurial_journey',
    'earning_calculator',
    'benefits',
    'testimonials',
    'faq',
    'more_questions',
  ]);

  // The slides differ in how much of them is unknown: an unknown kind is dropped whole, a known
  // kind with an unknown cover stays without it, and the map loses just the marker whose latitude
  // is empty. The latitude '0' must come back as the number 0, so a test for falsy values would
  // drop a good marker.
  fakeHttp.answer('/host_portfolio', {
    slides: [
      { sub_type: 'new-kind', title: 'Skipped' },
      { sub_type: 'faqs', cover: { type: 'new-cover' } },
      {
        sub_type: 'map',
        cover: {
          type: 'map',
          markers_data: [
            { latitude: '0', longitude: 77.6 },
            { latitude: '', longitude: 77.6 },
          ],
        },
      },
    ],
  });
  const answer = await onboardingApi.GetHostOnboardingData({ locale: 'en' });
  expect(answer?.slides).toMatchObject([
    { sub_type: 'faqs', cover: undefined },
    { sub_type: 'map', cover: { markers_data: [{ latitude: 0, longitude: 77.6 }] } },
  ]);
});

test.each([
  ['hi_IN', '/in/host/en/faq?city=hyderabad&hideLayout=true&hidechatbot=true'],
  ['vi_VN', '/vn/host/en/faq?hideLayout=true&hidechatbot=true&city=ho-chi-minh'],
  ['xx_XX', '/in/host/en/faq?city=hyderabad&hideLayout=true&hidechatbot=true'],
])('questions of visitors in %s are answered at %s', (locale, address) => {
  expect(faqPageFor(locale).endsWith(address)).toBe(true);
});
