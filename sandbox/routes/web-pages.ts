/*
 * Builds the HTML pages for the app's web view, each as one string from page, which adds the
 * shared style and script. The helpers form and article take their fixed texts once and return a
 * route, so the visitor is read anew from the cookie at each call. A page reports back by a
 * message through tell or by the address that it moves to, as after a saved form or a payment.
 */
import type { Call, Routes } from '../server/types';

/**
 * `.button` lets a link look like a button. `.quiet` has to stay behind it: both are single
 * classes, so the later colours win.
 */
const style = `
  body { margin: 0; padding: 24px; font: 16px/24px system-ui, sans-serif; color: #1f1f1f; }
  h1 { margin: 0 0 16px; font-size: 22px; line-height: 30px; }
  label { display: block; margin: 16px 0 4px; }
  input { box-sizing: border-box; width: 100%; height: 48px; padding: 0 12px; font: inherit; border: 1px solid #a8a8a8; border-radius: 6px; }
  button, .button { box-sizing: border-box; display: block; width: 100%; margin-top: 16px; padding: 12px; border: 0; border-radius: 6px; background: #10a310; color: #fff; font: inherit; font-weight: 600; text-align: center; text-decoration: none; cursor: pointer; }
  .quiet { background: #f5f5f5; color: #1f1f1f; }`;

/**
 * The app reads the address of a page that it shows, which a browser's frame hides: there the page
 * posts it. `tell` posts a message on the phone and in the browser alike.
 */
const script = `
  if (parent !== window) parent.postMessage({ address: location.href }, '*');
  const tell = (text) =>
    window.ReactNativeWebView ? ReactNativeWebView.postMessage(text) : parent.postMessage(text, '*');`;

/**
 * The body is markup, not plain text. The script stands in the head, so tell exists before a
 * button can call it.
 */
const page = (title: string, body: string) => `<!doctype html>
<html lang="en"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${title}</title><style>${style}</style><script>${script}</script></head>
<body><h1>${title}</h1>${body}</body></html>`;

/** Whom the app signed in to the page through its cookie. */
function visitor({ headers, world }: Call): string {
  // The name must start the header or follow a semicolon and a space, so a longer name that ends
  // in authToken does not count. `a=1; authToken=xyz; b=2` gives `xyz`.
  const token = /(?:^|; )authToken=([^;]*)/.exec(String(headers.cookie))?.[1];
  const host = world.hosts.find(({ user }) => user.auth_token === token);
  return host ? `Signed in as ${host.user.name}` : 'Not signed in';
}

/** A form whose end closes the app's web view. */
const form = (title: string, fields: string[], message: string) => (call: Call) =>
  page(
    title,
    `<p>${visitor(call)}</p>
     <form onsubmit="tell('${message}'); location.href = '/site/in/host/en/close-webview'; return false">
       ${fields.map((field) => `<label>${field}<input required></label>`).join('')}
       <button>Save</button>
     </form>`,
  );

/**
 * The subscription routes have no country or language in their pattern and show `any`. For
 * `/site/in/host/en/faq` they are `in` and `en`.
 */
const article = (title: string) => (call: Call) =>
  page(
    title,
    `<p>${visitor(call)}</p>
     <p>Country: ${call.params.country ?? 'any'}, language: ${call.params.language ?? 'any'}</p>
     <p>Call <a href="tel:+918068275700">+91 80682 75700</a> for help.</p>`,
  );

const outcomes = ['SUCCESS', 'FAILURE', 'PENDING'];

export const webPageRoutes: Routes = {
  'GET /site/in/host/en/bank-verify': form(
    'Bank details',
    ['Account number', 'IFSC code'],
    'bank_details_saved',
  ),
  'GET /site/in/host/en/pan-card': form('PAN card', ['PAN number'], 'pan_saved'),
  'GET /site/in/host/en/close-webview': () => page('Saved', '<p>You can close this page.</p>'),
  'GET /site/:country/host/:language/faq': article('Frequently asked questions'),
  'GET /site/:country/host/:language/policy': article('Policies'),
  'GET /site/subscription/faq': article('Frequently asked questions'),
  'GET /site/subscription/policy': article('Policies'),

  'GET /site/captcha': () =>
    page(
      'Are you a robot?',
      `<button onclick="this.disabled = true; tell('captcha-passed')">I am not a robot</button>`,
    ),

  /** The payment service's page, which the app opens with POST; its end is the result's address. */
  'POST /site/payment-gateway': ({ query }) =>
    page(
      `Pay ${query.amount ?? ''}`,
      outcomes
        .map((outcome) => {
          // These values go into a link's query, so their spaces are written as %20.
          const details =
            outcome === 'FAILURE'
              ? '&title=Payment%20declined&message=Your%20bank%20said%20no'
              : '';
          // Following a link is a GET, so it leads to the payments route below, which shows the
          // payment_status.
          return `<a class="button quiet" href="/site/payments?id=7&payment_status=${outcome}${details}">${outcome}</a>`;
        })
        .join(''),
    ),
  'GET /site/payments': ({ query }) => page('Payment', `<p>${query.payment_status}</p>`),
};
