/*
 * Holds texts about finding a city by its name, about what an amount means and about a map of
 * hosts with their earnings.
 */
import type { OwnText } from './types';

/**
 * The number in `three-letters` is written as a word in each language and is no placeholder, so
 * another minimum means changing all six texts. The same goes for the key, which names the number
 * too and is part of `OwnKey`.
 */
export const ownOnboarding = {
  city: {
    en: 'City',
    ar: 'المدينة',
    vi: 'Thành phố',
    id: 'Kota',
    fil: 'Lungsod',
    hi: 'शहर',
  },
  'no-city-found': {
    en: 'We are not in a city of this name yet.',
    ar: 'لم نصل بعد إلى مدينة بهذا الاسم.',
    vi: 'Chúng tôi chưa có mặt ở thành phố nào có tên này.',
    id: 'Kami belum hadir di kota dengan nama ini.',
    fil: 'Wala pa kami sa lungsod na may ganitong pangalan.',
    hi: 'इस नाम के किसी शहर में हम अभी नहीं हैं।',
  },
  'how-calculated': {
    en: 'What this amount means',
    ar: 'ماذا يعني هذا المبلغ',
    vi: 'Ý nghĩa của con số này',
    id: 'Arti jumlah ini',
    fil: 'Ano ang ibig sabihin ng halagang ito',
    hi: 'इस रकम का मतलब',
  },
  'three-letters': {
    en: 'Type at least three letters.',
    ar: 'اكتب ثلاثة أحرف على الأقل.',
    vi: 'Nhập ít nhất ba chữ cái.',
    id: 'Ketik minimal tiga huruf.',
    fil: 'Mag-type ng hindi bababa sa tatlong letra.',
    hi: 'कम से कम तीन अक्षर लिखें।',
  },
  'hosts-nearby': {
    en: 'Map of hosts near you and what they earn',
    ar: 'خريطة المضيفين القريبين منك وأرباحهم',
    vi: 'Bản đồ các chủ xe gần bạn và thu nhập của họ',
    id: 'Peta host di dekat Anda dan penghasilannya',
    fil: 'Mapa ng mga host na malapit sa iyo at kinikita nila',
    hi: 'आपके पास के होस्ट और उनकी कमाई का मैप',
  },
} satisfies Record<string, OwnText>;
