/*
 * Builds what a visitor sees before he is a host, so no route here asks for a sign-in. A city is
 * found by its name or by a position, marketOf gives its cars, hosts and prices, and inLanguage
 * puts them into the content. The routes then add what is data rather than text: highlighted
 * positions, map markers and top hosts.
 */
import type { Routes } from '../server/types';
import type { City } from '../worlds/cities';
import { questionnaire, slides } from '../worlds/onboarding/carousel';
import { detailPages } from '../worlds/onboarding/details';
import { inLanguage } from '../worlds/onboarding/in-language';
import { landingContent, monthly } from '../worlds/onboarding/landing';
import { cityAt, cityCalled, marketOf, nameIn } from '../worlds/onboarding/markets';

const perMonth = (price: string, language: string): string =>
  inLanguage(monthly, language, { price });

/** The content for visitors from a city, in their language. */
function contentFor(city: City, language: string, content: unknown) {
  // The first car gives both the name and the amount, so the two belong together in the text.
  const { cars, hosts, price } = marketOf(city);
  const [car] = cars;
  // Numbered from one: the hosts A and B become the values host1: A and host2: B.
  const names = hosts.map((name, index) => [`host${index + 1}`, name]);
  return inLanguage(content, language, {
    city: nameIn(language, city),
    car: car.name,
    price: perMonth(price(car.amount), language),
    ...Object.fromEntries(names),
  });
}

/** "My car *pays its own loan* now": the words between the asterisks by their positions. */
function withHighlights(story: { video_heading: string }) {
  // Carries an open highlight from word to word. In the example above, `*pays` opens it at
  // position 2 and `loan*` closes it at 5, which gives [2, 3, 4, 5]. A single `*free*` opens and
  // closes at once.
  let stands = false;
  const highlighted_texts_index = story.video_heading.split(' ').flatMap((word, index) => {
    const shown = stands || word.startsWith('*');
    stands = shown && !word.endsWith('*');
    return shown ? [index] : [];
  });
  // Removing the asterisks leaves the spaces alone, so the positions still fit the words.
  const video_heading = story.video_heading.replaceAll('*', '');
  return { ...story, video_heading, highlighted_texts_index };
}

/** Hosts on a spiral around a place, dense in its middle, which is all that the map shows at first. */
function hostsAround(latitude: number, longitude: number, radius: number, city: City) {
  const { currency, cars } = marketOf(city);
  return Array.from({ length: 9 }, (_, index) => {
    // A radius above 40 counts as 40. Then the first host lies about 0.011 degrees from the middle
    // and the ninth about 0.29, as the power of 1.5 draws the early ones inwards.
    const reach = ((index + 1) / 9) ** 1.5 * (Math.min(radius, 40) / 111) * 0.8;
    return {
      latitude: latitude + Math.sin(index * 2.4) * reach,
      // some of the server's numbers come as text
      longitude: String(longitude + Math.cos(index * 2.4) * reach),
      currency,
      earnings: cars[index % cars.length].amount,
    };
  });
}

/** As many as a small map can show side by side. */
const onSmallMap = [
  [0.014, -0.005],
  [0.006, 0.006],
  [-0.003, -0.006],
  [-0.011, 0.005],
];

function topHosts(city: City) {
  const { currency, cars, hosts } = marketOf(city);
  // Sorts a copy, because sort works in place and would reorder the market's own cars. If the best
  // two cars bring 1000 and 900, the first host earns 2000 and the second 900 * 2 - 100 = 1700.
  const byEarning = [...cars].sort((one, other) => other.amount - one.amount);
  return hosts.map((name, index) => ({
    rank: index + 1,
    name,
    car: [byEarning[index % cars.length].name],
    currency,
    earning: byEarning[index % cars.length].amount * 2 - index * 100,
  }));
}

export const onboardingRoutes: Routes = {
  'GET /v2/host_onboardings/get_landing_page': ({ query }) => ({
    status: true,
    data: contentFor(cityCalled(query.city), query.locale, landingContent).map((section: any) =>
      section.key === 'testimonials'
        ? { ...section, cards: section.cards.map(withHighlights) }
        : section,
    ),
  }),
  'GET /v2/host_onboardings/earning_calculator': ({ query }) => {
    const { cars, price } = marketOf(cityCalled(query.city));
    const data = cars.map(({ name, amount }) => ({
      name,
      price_string: perMonth(price(amount), query.locale),
    }));
    return { status: true, data };
  },
  'GET /v2/host_onboardings/onboarding_questionnaire': ({ query }) =>
    inLanguage(questionnaire, query.locale, {}),
  'POST /v2/host_onboardings/save': () => ({ status: true }),

  'GET /v2/hosts/host_portfolio': ({ query }) => {
    const city = cityAt(query.latitude, query.longitude);
    const { currency, cars } = marketOf(city);
    // Query values are text. A missing or unreadable coordinate, and also a 0, falls back to the
    // city's own.
    const [lat, lng] = [Number(query.latitude) || city.lat, Number(query.longitude) || city.lng];
    // Extra fields by the type of a slide's cover; a type that is not here adds nothing. The
    // markers take one car each without starting over, so a market needs at least four cars.
    const covers: Record<string, object> = {
      earnings: { currency, monthlyAmount: cars[0].amount },
      map: {
        center: { latitude: city.lat, longitude: city.lng },
        markers_data: onSmallMap.map(([north, east], index) => ({
          latitude: lat + north,
          longitude: lng + east,
          currency,
          earnings: cars[index].amount,
        })),
      },
    };
    return {
      slides: contentFor(city, query.locale, slides).map((slide: any) => ({
        ...slide,
        cover: { ...slide.cover, ...covers[slide.cover.type] },
      })),
      meta_data: {},
    };
  },
  'GET /v1/hosts/host_promotion_details': ({ query }) => {
    const { screen_type, latitude, longitude, radius, locale, city_link_name } = query;
    // A city named by its link wins over the position.
    const city = city_link_name ? cityCalled(city_link_name) : cityAt(latitude, longitude);
    const page = contentFor(city, locale, detailPages[screen_type]);
    if (screen_type === 'earnings') page.top_hosts.data = topHosts(city);
    if (screen_type === 'map') {
      // `as const` keeps the pair a tuple, which TypeScript needs to spread it into two separate
      // parameters.
      const at = [Number(latitude) || city.lat, Number(longitude) || city.lng] as const;
      page.host_details = hostsAround(...at, Number(radius), city);
    }
    return page;
  },
};
