/*
 * Holds short labels for dismissing, options, a web page and a payment, and the message for a car
 * name without a match.
 */
import type { OwnText } from './types';

/**
 * `payment` is also a section of the tables. The two don't meet, because `translate` looks here
 * only for the section `own`.
 */
export const ownSheets = {
  dismiss: {
    en: 'Dismiss',
    ar: 'إغلاق هذه النافذة',
    vi: 'Đóng cửa sổ này',
    id: 'Tutup jendela ini',
    fil: 'Isara ang window na ito',
    hi: 'यह विंडो बंद करें',
  },
  options: {
    en: 'Options',
    ar: 'خيارات',
    vi: 'Tùy chọn',
    id: 'Opsi',
    fil: 'Mga opsyon',
    hi: 'विकल्प',
  },
  'web-page': {
    en: 'Web page',
    ar: 'صفحة ويب',
    vi: 'Trang web',
    id: 'Halaman web',
    fil: 'Web page',
    hi: 'वेब पेज',
  },
  payment: {
    en: 'Payment',
    ar: 'الدفع',
    vi: 'Thanh toán',
    id: 'Pembayaran',
    fil: 'Pagbabayad',
    hi: 'भुगतान',
  },
  'no-car-found': {
    en: 'No car has this name',
    ar: 'لا توجد سيارة بهذا الاسم',
    vi: 'Không có xe nào có tên này',
    id: 'Tidak ada mobil dengan nama ini',
    fil: 'Walang sasakyang may ganitong pangalan',
    hi: 'इस नाम की कोई कार नहीं है',
  },
} satisfies Record<string, OwnText>;
