import type { OwnText } from './types';

export const ownSignIn = {
  captcha: {
    en: 'Please show that you are not a robot',
    ar: 'يُرجى إثبات أنك لست روبوتًا',
    vi: 'Vui lòng xác nhận bạn không phải là robot',
    id: 'Buktikan bahwa Anda bukan robot',
    fil: 'Pakipatunayan na hindi ka robot',
    hi: 'कृपया दिखाएं कि आप रोबोट नहीं हैं',
  },
} satisfies Record<string, OwnText>;
