/* global document, window */
// Plays the support chat's widget: greets the host, shows what it was told, and offers three links.
(function () {
  // Set by initiateWidget and read by draw, so showWidget(true) needs a call of initiateWidget
  // before it, and another one after resetCustomer.
  let options;

  // The text goes in as textContent, so a name with angle brackets shows as typed and is not read
  // as markup. The new element is returned so that draw can nest others in it.
  function add(parent, tag, text, style) {
    const made = parent.appendChild(document.createElement(tag));
    made.textContent = text;
    made.style.cssText = style || '';
    return made;
  }

  const bubble =
    'max-width:80%;margin:0 0 12px;padding:12px 16px;border-radius:4px 16px 16px;background:#f0f0f0;';
  const link =
    'display:block;margin:0 0 8px;padding:12px 16px;border:1px solid #10a310;border-radius:24px;color:#0b7a07;text-align:center;text-decoration:none;font:inherit;background:#fff;width:100%;box-sizing:border-box;cursor:pointer;';

  function draw() {
    // Asked for at each drawing, not at initiation, so the chat shows what the page knows at that
    // moment.
    const known = options.getClientParams();
    const chat = add(
      document.body,
      'main',
      '',
      'padding:20px;font:16px/24px system-ui,sans-serif;',
    );
    chat.id = 'chat';
    add(chat, 'p', 'Hi ' + known['cstmr::nm'] + '! How can we help you?', bubble);
    add(
      chat,
      'p',
      'Car ' + known.car_license + (known.appbookingid ? ', booking ' + known.appbookingid : ''),
      bubble,
    );
    const own = add(chat, 'a', 'My bank details', link);
    own.href = 'https://host.velmora.example/pelio/account/bankdetails';
    const call = add(chat, 'button', 'Call us', link);
    call.onclick = () => options.getDialer('+918068275700');
    const details = add(chat, 'details', '', 'margin-top:20px;color:#666;font-size:13px;');
    add(details, 'summary', 'What the chat knows');
    add(details, 'pre', JSON.stringify(known, null, 2), 'white-space:pre-wrap;');
  }

  window.Freshbots = {
    initiateWidget(given, succeed) {
      options = given;
      // Runs before initiateWidget returns. The options are stored first, so a page may show the
      // widget from within this callback.
      succeed();
    },
    showWidget(shown) {
      if (shown) draw();
    },
    resetCustomer() {
      options = undefined;
    },
  };
})();
