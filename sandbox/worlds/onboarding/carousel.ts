/*
 * Holds the texts and pictures of the introduction for new hosts: the slides to look through and
 * two questions with cards to choose from. It is plain data, built once on import and shared by
 * whoever imports it. Each text is an object with one entry per language: en, hi, ar, vi and id,
 * where id is the code for Indonesian and not an identifier. The sub_type of a slide is also a key
 * of detailPages, which holds the longer page behind it.
 */
import { picture } from '../content';

/**
 * Renaming a sub_type here means renaming its key in detailPages, or a lookup there finds nothing.
 * The cover's type decides its other fields: 'image' has src, 'map' has nothing more, and
 * 'earnings' has a title, a caption and its picture under img, not src. {car} and {city} stand in
 * ordinary quoted strings, so they leave this module unfilled. A translation has to keep {city}
 * exactly as written, wherever its grammar puts it; Hindi, for one, begins with it.
 */
export const slides = [
  {
    sub_type: 'welcome',
    title: {
      en: 'Welcome to car sharing',
      hi: 'कार शेयरिंग में आपका स्वागत है',
      ar: 'أهلًا بك في مشاركة السيارات',
      vi: 'Chào mừng đến với chia sẻ xe',
      id: 'Selamat datang di berbagi mobil',
    },
    caption: {
      en: 'See how a parked car earns',
      hi: 'देखें, खड़ी कार कैसे कमाती है',
      ar: 'شاهد كيف تكسب سيارة متوقفة',
      vi: 'Xem một chiếc xe đỗ kiếm tiền ra sao',
      id: 'Lihat cara mobil parkir menghasilkan uang',
    },
    cover: { type: 'image', src: picture('cover-welcome') },
  },
  {
    sub_type: 'map',
    title: {
      en: 'Hosts near you',
      hi: 'आपके पास के होस्ट',
      ar: 'مضيفون بالقرب منك',
      vi: 'Chủ xe gần bạn',
      id: 'Host di dekat Anda',
    },
    caption: {
      en: 'What their cars earn each month',
      hi: 'उनकी कारें हर महीने कितना कमाती हैं',
      ar: 'كم تكسب سياراتهم كل شهر',
      vi: 'Xe của họ kiếm được bao nhiêu mỗi tháng',
      id: 'Penghasilan mobil mereka setiap bulan',
    },
    cover: { type: 'map' },
  },
  {
    sub_type: 'earnings',
    title: {
      en: 'Work out your earnings',
      hi: 'अपनी कमाई का हिसाब लगाएँ',
      ar: 'احسب أرباحك',
      vi: 'Tính thu nhập của bạn',
      id: 'Hitung penghasilan Anda',
    },
    caption: {
      en: 'It takes less than a minute',
      hi: 'एक मिनट से भी कम लगता है',
      ar: 'يستغرق الأمر أقل من دقيقة',
      vi: 'Chưa đến một phút',
      id: 'Kurang dari satu menit',
    },
    cover: {
      type: 'earnings',
      title: '{car}',
      img: picture('cover-calculator'),
      caption: {
        en: 'on average in {city}',
        hi: '{city} में औसत कमाई',
        ar: 'في المتوسط في {city}',
        vi: 'trung bình tại {city}',
        id: 'rata-rata di {city}',
      },
    },
  },
  {
    sub_type: 'faqs',
    title: {
      en: 'Safe at every turn',
      hi: 'हर मोड़ पर सुरक्षित',
      ar: 'أمان في كل منعطف',
      vi: 'An toàn trên mọi nẻo đường',
      id: 'Aman di setiap tikungan',
    },
    caption: {
      en: 'Insurance, checks and help',
      hi: 'बीमा, जाँच और मदद',
      ar: 'تأمين وتحقق ومساعدة',
      vi: 'Bảo hiểm, xác minh và hỗ trợ',
      id: 'Asuransi, pemeriksaan, dan bantuan',
    },
    cover: { type: 'image', src: picture('cover-safety') },
  },
];

/**
 * Each page pairs a key with cards, and the chosen card's value is the answer to that key: the
 * second card of p1 means customer_type 'professional'. Only titles and subtitles are translated;
 * key and value are the same in every language. The values of p1 are strings, but those of p2 are
 * the numbers 1 and 0. As 0 is falsy, a test such as if (value) would take "Not yet" for no answer
 * at all, so compare with undefined instead.
 */
export const questionnaire = {
  p1: {
    title: {
      en: 'How do you want to share?',
      hi: 'आप कैसे शेयर करना चाहते हैं?',
      ar: 'كيف تريد المشاركة؟',
      vi: 'Bạn muốn cho thuê thế nào?',
      id: 'Bagaimana Anda ingin menyewakan?',
    },
    key: 'customer_type',
    cards: [
      {
        title: {
          en: 'My own car',
          hi: 'अपनी कार',
          ar: 'سيارتي الخاصة',
          vi: 'Xe của riêng tôi',
          id: 'Mobil pribadi saya',
        },
        subtitle: {
          en: 'When I don’t need it',
          hi: 'जब मुझे उसकी ज़रूरत न हो',
          ar: 'عندما لا أحتاج إليها',
          vi: 'Khi tôi không dùng đến',
          id: 'Saat tidak saya pakai',
        },
        icon: picture('icon-car'),
        value: 'retail',
      },
      {
        title: {
          en: 'Several cars',
          hi: 'कई कारें',
          ar: 'عدة سيارات',
          vi: 'Nhiều xe',
          id: 'Beberapa mobil',
        },
        subtitle: {
          en: 'As a business',
          hi: 'कारोबार के तौर पर',
          ar: 'كنشاط تجاري',
          vi: 'Như một công việc kinh doanh',
          id: 'Sebagai usaha',
        },
        icon: picture('icon-coins'),
        value: 'professional',
      },
    ],
  },
  p2: {
    title: {
      en: 'Do you have a car?',
      hi: 'क्या आपके पास कार है?',
      ar: 'هل لديك سيارة؟',
      vi: 'Bạn đã có xe chưa?',
      id: 'Apakah Anda punya mobil?',
    },
    key: 'has_car',
    cards: [
      {
        title: {
          en: 'Yes, I have one',
          hi: 'हाँ, मेरे पास है',
          ar: 'نعم، لدي سيارة',
          vi: 'Có, tôi đã có xe',
          id: 'Ya, saya punya',
        },
        subtitle: {
          en: 'Ready to be shared',
          hi: 'शेयर करने के लिए तैयार',
          ar: 'جاهزة للمشاركة',
          vi: 'Sẵn sàng cho thuê',
          id: 'Siap disewakan',
        },
        icon: picture('icon-car'),
        value: 1,
      },
      {
        title: {
          en: 'Not yet',
          hi: 'अभी नहीं',
          ar: 'ليس بعد',
          vi: 'Chưa có',
          id: 'Belum',
        },
        subtitle: {
          en: 'I am thinking of buying one',
          hi: 'खरीदने के बारे में सोच रहा हूँ',
          ar: 'أفكر في شراء واحدة',
          vi: 'Tôi đang tính mua một chiếc',
          id: 'Saya berencana membelinya',
        },
        icon: picture('icon-help'),
        value: 0,
      },
    ],
  },
};
