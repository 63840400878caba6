import type { OwnText } from './types';

export const ownNavigation = {
  menu: {
    en: 'Menu',
    ar: 'القائمة',
    vi: 'Menu',
    id: 'Menu',
    fil: 'Menu',
    hi: 'मेन्यू',
  },
  'screen-not-loaded': {
    en: 'This page could not be loaded. Check your internet connection.',
    ar: 'تعذّر تحميل هذه الصفحة. تحقق من اتصالك بالإنترنت.',
    vi: 'Không tải được trang này. Vui lòng kiểm tra kết nối internet.',
    id: 'Halaman ini tidak dapat dimuat. Periksa koneksi internet Anda.',
    fil: 'Hindi ma-load ang page na ito. Pakitingnan ang koneksyon mo sa internet.',
    hi: 'यह पेज लोड नहीं हो सका। अपना इंटरनेट कनेक्शन जाँचें।',
  },
} satisfies Record<string, OwnText>;
