const { href, pathname } = window.location;

// The navigation library names every entry of the browser's history that it has made.
const isReload = Boolean(window.history.state?.id);

// Below a pasted link lies the first page, so that the browser's back does what the phone's does.
if (!isReload && pathname !== '/') {
  window.history.replaceState({ id: 'first' }, '', '/');
  window.history.pushState({ id: 'link' }, '', href);
}

/** The address that the page was opened with. A reload is not a link that somebody followed. */
export const launch = { link: Promise.resolve<string | null>(href), isReload };
