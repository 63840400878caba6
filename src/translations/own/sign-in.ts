/*
 * Holds the request to pass a captcha and the note that a number will replace the account's
 * present one.
 */
import type { OwnText } from './types';

/**
 * The English `replaces-number` begins with “It”, so it makes sense only beside the new number.
 */
export const ownSignIn = {
  captcha: {
    en: 'Please show that you are not a robot',
    ar: 'يُرجى إثبات أنك لست روبوتًا',
    vi: 'Vui lòng xác nhận bạn không phải là robot',
    id: 'Buktikan bahwa Anda bukan robot',
    fil: 'Pakipatunayan na hindi ka robot',
    hi: 'कृपया दिखाएं कि आप रोबोट नहीं हैं',
  },
  'replaces-number': {
    en: 'It replaces the number that your account has now',
    ar: 'سيحل محل الرقم المسجَّل في حسابك الآن',
    vi: 'Số này sẽ thay thế số hiện tại của tài khoản',
    id: 'Nomor ini menggantikan nomor akun Anda saat ini',
    fil: 'Papalitan nito ang kasalukuyang numero ng iyong account',
    hi: 'यह आपके खाते के मौजूदा नंबर की जगह लेगा',
  },
} satisfies Record<string, OwnText>;
