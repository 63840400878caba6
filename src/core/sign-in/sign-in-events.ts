import { trackCT } from '@/core/analytics/analytics';
import { sendAttributionEvent } from '@/core/analytics/attribution';
import { keyValueStore } from '@/core/storage/key-value-store';

/** A number that has an account is about to get its code. */
export function reportLogin(phoneNumber: string) {
  sendAttributionEvent('login', { phoneNumber });
  void trackCT('link_clicked', {
    'Event Screen': 'login_screen',
    category_id: 'login',
    activity: 'click',
    values: phoneNumber,
  });
}

/** A new host has an account; the first page of the car form counts as done. */
export function reportSignup(host: { phoneNumber: string; name: string; email: string }) {
  const { phoneNumber, name, email } = host;
  sendAttributionEvent('fp1', { phoneNumber, hostName: name, email });
  void keyValueStore.set('fp1Submitted', 'true');
  void trackCT('link_clicked', {
    'Event Screen': 'PersonalDetails',
    category_id: 'continue_click',
    activity: 'click',
    values: 'signup',
    name,
    email,
  });
}
