/*
 * Holds the labels for progress and for showing or hiding a password, and the messages for data
 * that could not be updated and for checking the connection.
 */
import type { OwnText } from './types';

/**
 * These keys end up in one flat object with those of the other areas, where the later spread wins
 * without an error. A `progress` in `ownNavigation`, which is spread after this one, would replace
 * the text here.
 */
export const ownKit = {
  progress: {
    en: 'Progress',
    ar: 'التقدّم',
    vi: 'Tiến độ',
    id: 'Progres',
    fil: 'Progreso',
    hi: 'प्रगति',
  },
  'show-password': {
    en: 'Show password',
    ar: 'إظهار كلمة المرور',
    vi: 'Hiện mật khẩu',
    id: 'Tampilkan kata sandi',
    fil: 'Ipakita ang password',
    hi: 'पासवर्ड दिखाएं',
  },
  'hide-password': {
    en: 'Hide password',
    ar: 'إخفاء كلمة المرور',
    vi: 'Ẩn mật khẩu',
    id: 'Sembunyikan kata sandi',
    fil: 'Itago ang password',
    hi: 'पासवर्ड छिपाएं',
  },
  'not-refreshed': {
    en: 'This could not be updated. You see the last version.',
    ar: 'تعذّر التحديث. تظهر لك آخر بيانات متوفرة.',
    vi: 'Chưa cập nhật được. Bạn đang xem dữ liệu gần nhất.',
    id: 'Belum bisa diperbarui. Yang tampil adalah data terakhir.',
    fil: 'Hindi ito na-update. Ang huling datos ang nakikita mo.',
    hi: 'अपडेट नहीं हो सका। आप पिछली जानकारी देख रहे हैं।',
  },
  'check-connection': {
    en: 'Check your internet connection and try again.',
    ar: 'تحقق من اتصالك بالإنترنت وحاول مرة أخرى.',
    vi: 'Hãy kiểm tra kết nối internet rồi thử lại.',
    id: 'Periksa koneksi internet Anda, lalu coba lagi.',
    fil: 'Suriin ang internet connection mo at subukang muli.',
    hi: 'अपना इंटरनेट कनेक्शन जांचें और फिर कोशिश करें।',
  },
} satisfies Record<string, OwnText>;
