/*
 * Holds the menu's label and the messages for a page that could not be loaded and a sign-out that
 * failed.
 */
import type { OwnText } from './types';

/**
 * A word that is the same in several languages is still written out for each. `translate` reads
 * just the current language's entry and doesn't fall back to English when one is absent.
 */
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
    hi: 'यह पेज लोड नहीं हो सका। अपना इंटरनेट कनेक्शन जांचें।',
  },
  'sign-out-failed': {
    en: 'You could not be logged out. Please try again.',
    ar: 'تعذّر تسجيل خروجك. حاول مرة أخرى.',
    vi: 'Không thể đăng xuất. Vui lòng thử lại.',
    id: 'Anda tidak dapat dikeluarkan. Silakan coba lagi.',
    fil: 'Hindi ka ma-log out. Pakisubukan ulit.',
    hi: 'आपको लॉग आउट नहीं किया जा सका। कृपया फिर से कोशिश करें।',
  },
} satisfies Record<string, OwnText>;
