import type { ComponentType, Ref } from 'react';

export interface WebPageHandle {
  /** Runs a script in the page that is shown. */
  run(script: string): void;
}

export interface WebViewProps {
  /** An http or https address, with any other an empty page; or a page of the app's own. */
  source: { url: string; method?: 'GET' | 'POST' } | { html: string; baseUrl?: string };
  /** What a screen reader calls the page. */
  label: string;
  ref?: Ref<WebPageHandle>;
  /** Runs after each load of a page. */
  script?: string;
  /** The page shares no cookies and keeps nothing on the device. */
  isolated?: boolean;
  /** A page has been loaded. */
  onLoad?: () => void;
  /** The page could not be loaded; a browser frame can't tell. */
  onFail?: () => void;
  /** An address was reached. One page can report it more than once. */
  onAddress?: (address: string) => void;
  /** The page posted a message to the app. */
  onMessage?: (text: string) => void;
  /**
   * Asked before a link is followed; no means that the caller has dealt with it. What isn't a web
   * page (a phone number, a mail address, another app's link) goes to the system without asking
   * when this is absent.
   */
  shouldLoad?: (address: string) => boolean;
}

export interface WebCookie {
  name: string;
  value: string;
  domain: string;
  expires: Date;
}

export interface WebViews {
  /** Fills its parent. Pages get no access to the device's files. */
  View: ComponentType<WebViewProps>;
  /** Writes a cookie for every path of the origin; resolves when pages will send it. */
  setCookie(origin: string, cookie: WebCookie): Promise<void>;
  removeCookie(origin: string, cookie: Pick<WebCookie, 'name' | 'domain'>): Promise<void>;
}
