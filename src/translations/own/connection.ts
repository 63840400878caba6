/*
 * Holds the messages for a server that can't be reached and for one that answers too late.
 */
import type { OwnText } from './types';

/**
 * `satisfies` demands all six languages but keeps the exact keys, from which `OwnKey` is made. A
 * plain annotation would widen `OwnKey` to any string, and `translate` would then promise a text
 * for keys that don't exist.
 */
export const ownConnection = {
  'no-connection': {
    en: 'The server can’t be reached. Check your internet connection and try again.',
    ar: 'تعذّر الوصول إلى الخادم. تحقق من اتصالك بالإنترنت وحاول مرة أخرى.',
    vi: 'Không kết nối được với máy chủ. Vui lòng kiểm tra kết nối internet rồi thử lại.',
    id: 'Server tidak dapat dijangkau. Periksa koneksi internet Anda, lalu coba lagi.',
    fil: 'Hindi maabot ang server. Pakitingnan ang koneksyon mo sa internet at subukan ulit.',
    hi: 'सर्वर से संपर्क नहीं हो पा रहा। अपना इंटरनेट कनेक्शन जांचें और फिर से कोशिश करें।',
  },
  'no-answer-in-time': {
    en: 'The server is taking too long to answer. Please try again.',
    ar: 'يستغرق الخادم وقتًا أطول من اللازم للرد. حاول مرة أخرى.',
    vi: 'Máy chủ phản hồi quá lâu. Vui lòng thử lại.',
    id: 'Server terlalu lama merespons. Silakan coba lagi.',
    fil: 'Masyadong matagal sumagot ang server. Pakisubukan ulit.',
    hi: 'सर्वर जवाब देने में बहुत देर लगा रहा है। कृपया फिर से कोशिश करें।',
  },
} satisfies Record<string, OwnText>;
