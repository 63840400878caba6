import { anyRecord } from '@/core/api/read';
import { bundleFlavor, tenantSettings } from '@/core/config/tenant-settings';

/** The word under which the programme's web site keeps the app's links. */
const siteWord = bundleFlavor.flavor === 'pelio' && /[^/]+$/.exec(tenantSettings.prefixes[0])?.[0];

/** Ids come from outside and may end up in a file's path: nothing that could lead elsewhere. */
export const plainId = (word = '') => (/^\.{1,2}$|[/\\\0]/.test(word) ? undefined : word);

/** The fields of a link or a push without the ids that could lead elsewhere. */
export const withPlainIds = <Value>(fields: Record<string, Value>): Record<string, Value> =>
  Object.fromEntries(
    Object.entries(fields).filter(
      ([name, value]) => !/(id|key)$/i.test(name) || plainId(String(value)) !== undefined,
    ),
  );

/** The words of a link's path, decoded, and the fields of its query. None when it is broken. */
export function splitLink(link: string): { words: string[]; query: Record<string, string> } {
  // the navigation library hands on a phone's link with one slash where it had two
  const start = link.replace(/^https?:\/+[^/?#]*/i, '').replace(/^[a-z][\w+.-]*:\/+/i, '');
  const [path, query = ''] = start.split('#')[0].split('?');
  try {
    const words = path.split('/').filter(Boolean).map(decodeURIComponent);
    return {
      words: words[0] === siteWord ? words.slice(1) : words,
      query: withPlainIds(Object.fromEntries(new URLSearchParams(query))),
    };
  } catch {
    return { words: [], query: {} };
  }
}

/** What a Base64 word stands for; nothing when it is none. */
export function fromBase64(word = ''): string | undefined {
  try {
    return atob(word) || undefined;
  } catch {
    return undefined;
  }
}

export function jsonRecord(word = ''): Record<string, unknown> | undefined {
  try {
    return anyRecord(JSON.parse(word));
  } catch {
    return undefined;
  }
}

/** Paths that hold parameters, by how they begin, and what their further words say. */
const pages: Record<string, (words: string[]) => object> = {
  payments: ([mode, amount, id]) => ({ mode, amount: fromBase64(amount), id: fromBase64(id) }),
  booking: ([bookingId, listingId, carLicense]) => ({
    bookingId: plainId(bookingId),
    listingId: plainId(listingId),
    carLicense,
  }),
  listing: ([id]) => ({ id: plainId(id) }),
  invoices: ([invoice]) => (invoice ? { invoiceDetails: jsonRecord(invoice) } : {}),
  feedback: ([touchpoint, bookingId, param2]) => ({
    touchpoint,
    bookingId: plainId(bookingId),
    param2,
  }),
  'navigate-to-car': ([carId]) => ({ carId: plainId(carId) }),
  'car-ratings': ([carId]) => ({ carId: plainId(carId) }),
  'list-car': ([numberOfDays = '']) => ({ numberOfDays }),
  'add-new-car': () => ({}),
  'edit-listing': ([listingId]) => ({ listingId: plainId(listingId) }),
  'upload-car-images': () => ({}),
  'uploaded-images-status': ([carId]) => ({ carId: plainId(carId) }),
  host: ([url = '']) => ({ url }),
};

/** A link as the link router takes it: the page's path, and the parameters with those of the query. */
export function cutLink(link: string): { path: string; params: Record<string, any> } {
  const { words, query } = splitLink(link);
  const [first = '', ...rest] = words;
  if (first.startsWith('listing') && words.includes('bookings')) {
    return { path: `/${first}/${rest[0]}`, params: { ...query, id: plainId(rest[1]) } };
  }
  // bookings have a page of their own, which the path table knows
  const page = first !== 'bookings' && Object.keys(pages).find((name) => first.startsWith(name));
  return page
    ? { path: `/${page}`, params: { ...query, ...pages[page](rest) } }
    : { path: `/${words.join('/')}`, params: query };
}
