import { addYears } from 'date-fns/addYears';
import { subMonths } from 'date-fns/subMonths';

import { apiEndpoints } from '@/core/api/endpoints';
import { crashLog } from '@/platform/crash-log';
import { webViews } from '@/platform/web-view';

import { GetVlAuthToken } from './token';

/** The end that the web pages expect, for as long as it isn't near. */
const usualEnd = new Date('2027-05-30T12:30:00.00-05:00');

function expiry(now = new Date()): Date {
  return now < subMonths(usualEnd, 1) ? usualEnd : addYears(now, 1);
}

/** Where the operator's pages stand: the host of the bank page, whatever page is opened. */
function cookiePlace() {
  const [origin, host] =
    /^https?:\/\/([^/?#:]+)[^/?#]*/i.exec(apiEndpoints.GET_BANK_PAGE_URL) ?? [];
  return origin && host && { origin, domain: host.includes('www') ? host : `.${host}` };
}

/**
 * Makes the operator's web pages know the host who is signed in here, and forget the last one when
 * nobody is. Never fails: a page that doesn't know the host asks for a sign-in itself.
 */
export async function writeWebCookies({ setCity = false } = {}): Promise<void> {
  const place = cookiePlace();
  if (!place) return;
  const { origin, domain } = place;
  try {
    const token = await GetVlAuthToken();
    const expires = expiry();
    if (setCity) {
      await webViews.setCookie(origin, { name: 'city', value: 'bangalore', domain, expires });
    }
    if (token)
      await webViews.setCookie(origin, { name: 'authToken', value: token, domain, expires });
    else await webViews.removeCookie(origin, { name: 'authToken', domain });
  } catch {
    // the failure itself may name the cookie's value
    crashLog.log('The web cookies could not be written');
  }
}
