/*
 * Holds the wording and pictures of a page for car owners as plain data, with the wording in five
 * languages. Small helpers give repeated entries one shape; they run while the module loads, so
 * they must stand above the list that calls them. A text is an object with the language keys that
 * `inLanguage` looks for, and that function can reduce the whole tree to one language and fill the
 * places in braces. Until then, {city} or {host1} is just characters in a string. The data is
 * built once and shared by its importers, so changing it at run time would affect them all.
 */
import { picture } from '../content';

/**
 * Picture number for each story number: `story(1, …)` asks for 'portrait-4', `story(2, …)` for
 * 'portrait-3'. The same story number ends the video address and makes the name place, so story 1
 * has '{host1}', which is filled only if the values hold a `host1`. The wording fixes who can
 * stand there: stories 1 and 3 speak of a woman in Hindi and Arabic, story 2 of a man, so portrait
 * and filled-in name have to agree with that. A fourth story needs an entry here and a 4 in the
 * parameter's type; without the entry the picture's name would end in 'undefined'.
 */
const portraits = { 1: 4, 2: 3, 3: 5 };

/** Words between asterisks stand out in the heading. */
const story = (number: 1 | 2 | 3, heading: object, about: object) => ({
  video_url: `https://www.youtube.com/watch?v=velmora000${number}`,
  video_heading: heading,
  user_dp_url: picture(`portrait-${portraits[number]}`),
  user_details: { name: `{host${number}}`, info: about },
});

/**
 * Pairs two texts as one entry of a `description` list. Inside the arrow function `question` means
 * the parameter, not this function, so nothing calls itself. The pair has no `en` or `ar` key of
 * its own, so `inLanguage` walks into it and translates both halves separately. The type `object`
 * lets the compiler accept a text that lacks a language. If `vi` is missing, a Vietnamese visitor
 * gets the English words; if `ar` is missing, the object no longer counts as a text and stays a
 * map of languages where a string is expected.
 */
const question = (question: object, answer: object) => ({ question, answer });

/**
 * Makes one row of a card's popup from the name of an icon and two texts. The shorthand turns the
 * parameter names into keys of the result, so renaming `lable` or `sub_lable` here also renames
 * the field that readers of the data receive. The icon is given as a bare name such as
 * 'icon-clock', because `picture` is applied here; passing the result of `picture` would apply it
 * twice. The same icon may serve several rows, as 'icon-coins' does, since nothing uses it to tell
 * rows apart.
 */
const point = (icon: string, lable: object, sub_lable: object) => ({
  icon_url: picture(icon),
  lable,
  sub_lable,
});

/**
 * Stands apart from the page's list, for use wherever an amount is shown per month. The whole
 * phrase is translated and not just the word for month, because the form differs: Arabic has no
 * slash. With the price '₹25,000', `inLanguage` gives '₹25,000 / month' in English and '₹25,000 /
 * माह' in Hindi. Without a price, ' / month' is left, with its leading space. Filled-in values
 * aren't searched for further places, so if this phrase is to go into another text's {price}, it
 * has to be filled first.
 */
export const monthly = {
  en: '{price} / month',
  hi: '{price} / माह',
  ar: '{price} شهريًا',
  vi: '{price} / tháng',
  id: '{price} / bulan',
};

/**
 * The sections in page order, told apart by `key`; they share only `key` and `title`, and the
 * other fields depend on the section. Filling them takes the values city, car, price, host1, host2
 * and host3, and one that is left out becomes an empty string, not an error. A new place in braces
 * therefore needs a value from whoever fills the texts. Asterisks pass through `inLanguage`
 * untouched, so each translation of a story's heading carries its own pair. Facts such as the age
 * limit of eight years are written out per language and have to be changed in all five.
 */
export const landingContent = [
  {
    key: 'start_entrepreneurial_journey',
    title: {
      en: 'Your car can earn for you',
      hi: 'आपकी कार भी कमा सकती है',
      ar: 'سيارتك يمكن أن تكسب لك',
      vi: 'Xe của bạn có thể kiếm tiền',
      id: 'Mobil Anda bisa menghasilkan uang',
    },
    subtitle: {
      en: 'Share it in {city} when it’s parked',
      hi: 'जब आपको ज़रूरत न हो, {city} में शेयर करें',
      ar: 'شاركها في {city} عندما لا تحتاج إليها',
      vi: 'Cho thuê xe tại {city} khi bạn không dùng đến',
      id: 'Sewakan di {city} saat tidak Anda pakai',
    },
    info: {
      en: 'Joining is free. You choose the days and the price.',
      hi: 'जुड़ना मुफ़्त है। दिन और कीमत आप तय करते हैं।',
      ar: 'الانضمام مجاني، وأنت تختار الأيام والسعر.',
      vi: 'Tham gia miễn phí. Bạn tự chọn ngày và giá.',
      id: 'Gratis bergabung. Anda yang menentukan hari dan harganya.',
    },
  },
  {
    key: 'earning_calculator',
    title: {
      en: 'What can your car earn?',
      hi: 'आपकी कार कितना कमा सकती है?',
      ar: 'كم يمكن أن تكسب سيارتك؟',
      vi: 'Xe của bạn kiếm được bao nhiêu?',
      id: 'Berapa penghasilan mobil Anda?',
    },
    earning_potential: {
      car_earnings_data: { price_string: '{price}', name: '{car}' },
      icon: {
        tool_tip: {
          text: {
            en: 'The average of hosts in {city} who share this car all month. Yours depends on your price, your ratings and your days.',
            hi: '{city} में पूरे महीने यह कार शेयर करने वाले होस्ट की औसत कमाई। आपकी कमाई कीमत, रेटिंग और दिनों पर निर्भर है।',
            ar: 'متوسط ما يكسبه المضيفون في {city} عند مشاركة هذه السيارة طوال الشهر. يعتمد دخلك على السعر والتقييم وعدد الأيام.',
            vi: 'Mức trung bình của các chủ xe tại {city} cho thuê xe này cả tháng. Thu nhập của bạn tùy vào giá, đánh giá và số ngày.',
            id: 'Rata-rata host di {city} yang menyewakan mobil ini sebulan penuh. Penghasilan Anda bergantung pada harga, rating, dan jumlah hari.',
          },
        },
      },
    },
  },
  {
    key: 'benefits',
    title: {
      en: 'Made for car owners',
      hi: 'कार मालिकों के लिए बना',
      ar: 'صُمم لأصحاب السيارات',
      vi: 'Dành cho chủ xe',
      id: 'Dibuat untuk pemilik mobil',
    },
    are_cards_clickable: true,
    cards: [
      {
        title: {
          en: 'Insured trips',
          hi: 'हर ट्रिप का बीमा',
          ar: 'رحلات مؤمَّن عليها',
          vi: 'Chuyến đi có bảo hiểm',
          id: 'Perjalanan berasuransi',
        },
        sub_title: {
          en: 'Damage is covered',
          hi: 'नुकसान की भरपाई होती है',
          ar: 'الأضرار مغطاة',
          vi: 'Hư hỏng được chi trả',
          id: 'Kerusakan ditanggung',
        },
        image_url: picture('cover-safety'),
        popup_data: {
          heading: {
            en: 'You are covered from key to key',
            hi: 'चाबी देने से लौटने तक सुरक्षा',
            ar: 'أنت محمي من تسليم المفتاح حتى استعادته',
            vi: 'Bảo vệ từ lúc giao chìa khóa đến khi nhận lại',
            id: 'Terlindungi sejak kunci diserahkan sampai kembali',
          },
          data_points: [
            point(
              'icon-policy',
              {
                en: 'Damage cover',
                hi: 'नुकसान का बीमा',
                ar: 'تغطية الأضرار',
                vi: 'Bảo hiểm hư hỏng',
                id: 'Perlindungan kerusakan',
              },
              {
                en: 'We pay for repairs after a trip',
                hi: 'ट्रिप के बाद की मरम्मत का खर्च हम उठाते हैं',
                ar: 'ندفع تكلفة الإصلاح بعد الرحلة',
                vi: 'Chúng tôi trả chi phí sửa chữa sau chuyến đi',
                id: 'Kami membayar perbaikan setelah perjalanan',
              },
            ),
            point(
              'icon-clock',
              {
                en: 'Help on the road, day and night',
                hi: 'सड़क पर दिन-रात मदद',
                ar: 'مساعدة على الطريق ليلًا ونهارًا',
                vi: 'Cứu hộ trên đường cả ngày lẫn đêm',
                id: 'Bantuan di jalan siang dan malam',
              },
              {
                en: 'For your guest, at no cost to you',
                hi: 'आपके गेस्ट के लिए, आपका कोई खर्च नहीं',
                ar: 'لضيفك، ومن دون أي تكلفة عليك',
                vi: 'Cho khách của bạn, bạn không tốn phí',
                id: 'Untuk tamu Anda, tanpa biaya bagi Anda',
              },
            ),
          ],
        },
      },
      {
        title: {
          en: 'Weekly payouts',
          hi: 'हर हफ़्ते भुगतान',
          ar: 'دفعات أسبوعية',
          vi: 'Thanh toán hằng tuần',
          id: 'Pembayaran mingguan',
        },
        sub_title: {
          en: 'Straight to your bank',
          hi: 'सीधे आपके बैंक में',
          ar: 'مباشرة إلى حسابك البنكي',
          vi: 'Chuyển thẳng vào ngân hàng của bạn',
          id: 'Langsung ke rekening Anda',
        },
        image_url: picture('cover-earnings'),
        popup_data: {
          heading: {
            en: 'Your money comes every week',
            hi: 'आपका पैसा हर हफ़्ते आता है',
            ar: 'تصلك أموالك كل أسبوع',
            vi: 'Tiền về tài khoản mỗi tuần',
            id: 'Uang Anda datang setiap minggu',
          },
          data_points: [
            point(
              'icon-coins',
              {
                en: 'Paid for every finished trip',
                hi: 'हर पूरी ट्रिप का भुगतान',
                ar: 'دفعة عن كل رحلة منتهية',
                vi: 'Trả cho mọi chuyến đã hoàn thành',
                id: 'Dibayar untuk setiap perjalanan selesai',
              },
              {
                en: 'On Tuesday of the week after',
                hi: 'अगले हफ़्ते मंगलवार को',
                ar: 'يوم الثلاثاء من الأسبوع التالي',
                vi: 'Vào thứ Ba tuần kế tiếp',
                id: 'Pada hari Selasa minggu berikutnya',
              },
            ),
            point(
              'icon-policy',
              {
                en: 'Every amount explained',
                hi: 'हर रकम का पूरा हिसाब',
                ar: 'كل مبلغ موضح',
                vi: 'Mọi khoản đều rõ ràng',
                id: 'Setiap jumlah dijelaskan',
              },
              {
                en: 'Trip by trip, in the app',
                hi: 'ट्रिप दर ट्रिप, ऐप में',
                ar: 'رحلة تلو الأخرى داخل التطبيق',
                vi: 'Theo từng chuyến, ngay trong ứng dụng',
                id: 'Per perjalanan, di aplikasi',
              },
            ),
          ],
        },
      },
      {
        title: {
          en: 'Checked guests',
          hi: 'जाँचे हुए गेस्ट',
          ar: 'ضيوف تم التحقق منهم',
          vi: 'Khách đã xác minh',
          id: 'Tamu terverifikasi',
        },
        sub_title: {
          en: 'Licence and identity',
          hi: 'लाइसेंस और पहचान की जाँच',
          ar: 'الرخصة والهوية',
          vi: 'Bằng lái và danh tính',
          id: 'SIM dan identitas',
        },
        image_url: picture('story-1'),
        popup_data: {
          heading: {
            en: 'You know who drives your car',
            hi: 'आप जानते हैं कि कार कौन चला रहा है',
            ar: 'أنت تعرف من يقود سيارتك',
            vi: 'Bạn biết ai đang lái xe của mình',
            id: 'Anda tahu siapa yang mengemudikan mobil Anda',
          },
          data_points: [
            point(
              'icon-profile',
              {
                en: 'Licence and face check',
                hi: 'लाइसेंस और चेहरे की जाँच',
                ar: 'التحقق من الرخصة والوجه',
                vi: 'Kiểm tra bằng lái và khuôn mặt',
                id: 'Pemeriksaan SIM dan wajah',
              },
              {
                en: 'Before the first booking',
                hi: 'पहली बुकिंग से पहले',
                ar: 'قبل أول حجز',
                vi: 'Trước lần đặt xe đầu tiên',
                id: 'Sebelum pemesanan pertama',
              },
            ),
            point(
              'icon-home',
              {
                en: 'Rated by other hosts',
                hi: 'दूसरे होस्ट की रेटिंग',
                ar: 'تقييمات من مضيفين آخرين',
                vi: 'Được các chủ xe khác đánh giá',
                id: 'Dinilai oleh host lain',
              },
              {
                en: 'After every trip',
                hi: 'हर ट्रिप के बाद',
                ar: 'بعد كل رحلة',
                vi: 'Sau mỗi chuyến đi',
                id: 'Setelah setiap perjalanan',
              },
            ),
          ],
        },
      },
      {
        title: {
          en: 'Your rules',
          hi: 'आपके नियम',
          ar: 'قواعدك أنت',
          vi: 'Theo ý bạn',
          id: 'Aturan Anda',
        },
        sub_title: {
          en: 'You choose days and price',
          hi: 'दिन और कीमत आप चुनें',
          ar: 'أنت تختار الأيام والسعر',
          vi: 'Bạn chọn ngày và giá',
          id: 'Anda memilih hari dan harga',
        },
        image_url: picture('cover-welcome'),
        popup_data: {
          heading: {
            en: 'It stays your car',
            hi: 'कार आपकी ही रहती है',
            ar: 'تبقى سيارتك لك',
            vi: 'Xe vẫn là của bạn',
            id: 'Tetap mobil Anda',
          },
          data_points: [
            point(
              'icon-calendar',
              {
                en: 'Share for a day or a month',
                hi: 'एक दिन या पूरे महीने शेयर करें',
                ar: 'شاركها ليوم أو لشهر',
                vi: 'Cho thuê một ngày hay cả tháng',
                id: 'Sewakan sehari atau sebulan',
              },
              {
                en: 'Take it back when you need it',
                hi: 'ज़रूरत हो तो वापस ले लें',
                ar: 'استعدها متى احتجت إليها',
                vi: 'Lấy lại khi bạn cần',
                id: 'Ambil kembali saat Anda perlu',
              },
            ),
            point(
              'icon-coins',
              {
                en: 'Set your own price',
                hi: 'अपनी कीमत खुद तय करें',
                ar: 'حدد سعرك بنفسك',
                vi: 'Tự đặt giá của bạn',
                id: 'Tentukan harga Anda sendiri',
              },
              {
                en: 'We suggest one that works',
                hi: 'सही कीमत हम सुझाते हैं',
                ar: 'ونقترح عليك سعرًا مناسبًا',
                vi: 'Chúng tôi gợi ý mức phù hợp',
                id: 'Kami menyarankan harga yang tepat',
              },
            ),
          ],
        },
      },
    ],
  },
  {
    key: 'testimonials',
    title: {
      en: 'Hosts tell their story',
      hi: 'होस्ट की ज़ुबानी',
      ar: 'المضيفون يروون قصصهم',
      vi: 'Chuyện của các chủ xe',
      id: 'Cerita para host',
    },
    cards: [
      story(
        1,
        {
          en: 'My car *pays its own loan* now',
          hi: 'मेरी कार अब *अपना लोन खुद* चुकाती है',
          ar: 'سيارتي الآن *تسدد قرضها بنفسها*',
          vi: 'Giờ xe của tôi *tự trả khoản vay* của nó',
          id: 'Mobil saya kini *membayar cicilannya sendiri*',
        },
        {
          en: 'Shares her {car} in {city} since 2023',
          hi: '2023 से {city} में अपनी {car} शेयर करती हैं',
          ar: 'تشارك سيارتها {car} في {city} منذ 2023',
          vi: 'Cho thuê {car} tại {city} từ năm 2023',
          id: 'Menyewakan {car} di {city} sejak 2023',
        },
      ),
      story(
        2,
        {
          en: 'From one car to *three in two years*',
          hi: 'एक कार से *दो साल में तीन* तक',
          ar: 'من سيارة واحدة إلى *ثلاث خلال عامين*',
          vi: 'Từ một xe lên *ba xe sau hai năm*',
          id: 'Dari satu mobil menjadi *tiga dalam dua tahun*',
        },
        {
          en: 'Runs a small fleet beside his job',
          hi: 'नौकरी के साथ छोटा फ़्लीट चलाते हैं',
          ar: 'يدير أسطولًا صغيرًا إلى جانب وظيفته',
          vi: 'Vừa đi làm vừa quản lý đội xe nhỏ',
          id: 'Mengelola armada kecil di sela pekerjaannya',
        },
      ),
      story(
        3,
        {
          en: 'It earns *while I am at work*',
          hi: 'यह कमाती है *जब मैं काम पर होती हूँ*',
          ar: 'تكسب لي *وأنا في العمل*',
          vi: 'Xe kiếm tiền *trong lúc tôi đi làm*',
          id: 'Mobil menghasilkan *saat saya bekerja*',
        },
        {
          en: 'Shares on weekdays only',
          hi: 'सिर्फ़ कामकाजी दिनों में शेयर करती हैं',
          ar: 'تشارك سيارتها في أيام العمل فقط',
          vi: 'Chỉ cho thuê các ngày trong tuần',
          id: 'Hanya menyewakan pada hari kerja',
        },
      ),
    ],
  },
  {
    key: 'FAQ',
    title: {
      en: 'Good to know',
      hi: 'जानने लायक बातें',
      ar: 'من الجيد أن تعرف',
      vi: 'Điều cần biết',
      id: 'Perlu diketahui',
    },
    cards: [
      {
        title: {
          en: 'Getting started',
          hi: 'शुरुआत कैसे करें',
          ar: 'البداية',
          vi: 'Bắt đầu',
          id: 'Memulai',
        },
        icon: picture('icon-car'),
        description: [
          question(
            {
              en: 'Which cars can I share?',
              hi: 'मैं कौन सी कार शेयर कर सकता हूँ?',
              ar: 'ما السيارات التي يمكنني مشاركتها؟',
              vi: 'Tôi có thể cho thuê những xe nào?',
              id: 'Mobil apa yang bisa saya sewakan?',
            },
            {
              en: 'Private cars up to eight years old, with valid papers.',
              hi: 'आठ साल तक पुरानी निजी कारें, जिनके काग़ज़ात सही हों।',
              ar: 'السيارات الخاصة التي لا يزيد عمرها على ثماني سنوات وأوراقها سارية.',
              vi: 'Xe cá nhân không quá tám năm tuổi, giấy tờ còn hiệu lực.',
              id: 'Mobil pribadi berusia hingga delapan tahun dengan surat yang masih berlaku.',
            },
          ),
          question(
            {
              en: 'How long until the first booking?',
              hi: 'पहली बुकिंग कब तक मिलती है?',
              ar: 'متى أحصل على أول حجز؟',
              vi: 'Bao lâu thì có lượt đặt đầu tiên?',
              id: 'Berapa lama sampai pemesanan pertama?',
            },
            {
              en: 'Your car is ready two days after we have checked its papers. Most hosts get a booking within a week.',
              hi: 'काग़ज़ात की जाँच के दो दिन बाद आपकी कार तैयार है। ज़्यादातर होस्ट को हफ़्ते भर में बुकिंग मिल जाती है।',
              ar: 'تصبح سيارتك جاهزة بعد يومين من مراجعة أوراقها، ومعظم المضيفين يحصلون على حجز خلال أسبوع.',
              vi: 'Xe sẵn sàng hai ngày sau khi giấy tờ được kiểm tra. Hầu hết chủ xe có lượt đặt trong vòng một tuần.',
              id: 'Mobil siap dua hari setelah suratnya diperiksa. Sebagian besar host mendapat pemesanan dalam seminggu.',
            },
          ),
        ],
      },
      {
        title: {
          en: 'Earnings',
          hi: 'कमाई',
          ar: 'الأرباح',
          vi: 'Thu nhập',
          id: 'Penghasilan',
        },
        icon: picture('icon-coins'),
        description: [
          question(
            {
              en: 'What does it cost me?',
              hi: 'मेरा कितना खर्च होगा?',
              ar: 'كم سيكلفني ذلك؟',
              vi: 'Tôi phải trả những gì?',
              id: 'Berapa biayanya bagi saya?',
            },
            {
              en: 'Nothing to join. We keep a share of each trip, and you see it before you list your car.',
              hi: 'जुड़ना मुफ़्त है। हर ट्रिप का एक हिस्सा हम रखते हैं, जो आप कार लिस्ट करने से पहले देख लेते हैं।',
              ar: 'الانضمام مجاني. نحتفظ بنسبة من كل رحلة، وتراها قبل عرض سيارتك.',
              vi: 'Tham gia không mất phí. Chúng tôi giữ lại một phần mỗi chuyến, bạn xem được trước khi đăng xe.',
              id: 'Bergabung gratis. Kami mengambil bagian dari setiap perjalanan, dan Anda melihatnya sebelum mendaftarkan mobil.',
            },
          ),
        ],
      },
      {
        title: {
          en: 'Safety',
          hi: 'सुरक्षा',
          ar: 'الأمان',
          vi: 'An toàn',
          id: 'Keamanan',
        },
        icon: picture('icon-policy'),
        description: [
          question(
            {
              en: 'What if my car comes back damaged?',
              hi: 'अगर कार में नुकसान हो जाए तो?',
              ar: 'ماذا لو عادت سيارتي متضررة؟',
              vi: 'Nếu xe trả về bị hư hỏng thì sao?',
              id: 'Bagaimana jika mobil saya kembali rusak?',
            },
            {
              en: 'Take photos and report it in the app. The trip is insured, and we arrange the repair.',
              hi: 'फ़ोटो लें और ऐप में बताएँ। ट्रिप का बीमा है, और मरम्मत हम करवाते हैं।',
              ar: 'التقط صورًا وأبلغ عن الضرر في التطبيق. الرحلة مؤمَّن عليها ونحن نرتب الإصلاح.',
              vi: 'Chụp ảnh và báo trong ứng dụng. Chuyến đi có bảo hiểm, chúng tôi lo việc sửa chữa.',
              id: 'Ambil foto dan laporkan di aplikasi. Perjalanan diasuransikan, dan kami mengurus perbaikannya.',
            },
          ),
        ],
      },
    ],
  },
  {
    key: 'more_questions',
    title: {
      en: 'Still have questions?',
      hi: 'अभी भी कोई सवाल है?',
      ar: 'هل لديك أسئلة أخرى؟',
      vi: 'Bạn còn câu hỏi khác?',
      id: 'Masih ada pertanyaan?',
    },
  },
];
