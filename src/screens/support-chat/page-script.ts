import { settings } from '@/core/config/settings';

/** A value as a page's script may hold it: nothing in it can end the script or its line. */
const literal = (value: unknown) =>
  JSON.stringify(value).replace(
    /[<\u2028\u2029]/g,
    (character) => `\\u${character.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );

interface Widget {
  client: string;
  botHash: string;
  /** What the chat knows of the host; a field without a value is left out. */
  customer: Record<string, unknown>;
}

/** Puts the chat into its page, once, however often it runs. */
export const pageScript = ({ client, botHash, customer }: Widget) => `(function () {
  var id = 'spd-busns-spt';
  if (document.getElementById(id)) return;
  var script = document.createElement('script');
  var attributes = {
    'data-self-init': 'false',
    'data-init-type': 'opt',
    'data-client': ${literal(client)},
    'data-bot-hash': ${literal(botHash)},
    'data-env': 'prod',
    'data-region': 'in'
  };
  for (var name in attributes) script.setAttribute(name, attributes[name]);
  script.id = id;
  script.async = true;
  script.src = ${literal(`${settings.supportChatHost}/assets/share/js/freshbots.min.js`)};
  script.addEventListener('load', function () {
    if (!window.Freshbots) return;
    window.Freshbots.initiateWidget(
      {
        autoInitChat: false,
        getDialer: function (number) {
          window.location.href = 'tel:' + number;
          return { message: 'success' };
        },
        getClientParams: function () {
          return ${literal(customer)};
        }
      },
      function () { window.Freshbots.showWidget(true); },
      function () {}
    );
  }, { once: true });
  var first = document.getElementsByTagName('script')[0];
  first.parentNode.insertBefore(script, first);
})();`;

/** The next host who opens the chat begins a conversation of his own. */
export const resetScript = 'window.Freshbots && window.Freshbots.resetCustomer();';

/** The page in which the chat draws itself; its scripts stand before this one. */
export const chatPage = `<!doctype html>
<html><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>html, body { height: 100%; margin: 0; }</style>
</head><body><script></script></body></html>`;
