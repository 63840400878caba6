/*
 * Holds the longer pages behind the slides of the introduction, one for each sub_type in slides:
 * welcome, map, earnings and faqs. The helpers step, video and neighbour build the repeated cards,
 * so that a page lists little more than its texts in five languages. The pages don't share one
 * shape: welcome and faqs have sections, map has testimonials, and earnings has a heading for top
 * hosts but no hosts. As detailPages is typed Record<string, object>, the compiler catches neither
 * a misspelt key nor a missing field, and looking up an unknown kind gives undefined.
 */
import { picture } from '../content';

/**
 * Makes a picture card; url is whatever picture returns for the name. The caption may be left out,
 * as the cards on the faqs page do, and its key then holds undefined, which JSON.stringify drops.
 * The card doesn't number itself: "1.", "2." and "3." on the welcome page are part of each title,
 * so moving a step means changing its number in all five languages.
 */
const step = (image: string, title: object, caption?: object) => ({
  type: 'image',
  url: picture(image),
  title,
  caption,
});

/**
 * Makes a card of the same shape as step, so both can stand in one cards list, and type tells them
 * apart. Here url holds a bare video id, not an address: video(1, …) gives 'velmora0001'. The
 * three zeros are fixed text and not padding, so the id keeps its length only for numbers from 0
 * to 9; 10 would give 'velmora00010', one character longer.
 */
const video = (number: number, title: object, caption?: object) => ({
  type: 'video',
  url: `velmora000${number}`,
  title,
  caption,
});

/**
 * Makes one testimonial for the map page, with three fields that follow from the number. For 1
 * they are the name 'host-1', the video_id 'velmora0001' and the title '{host1}'. In that title
 * the outer braces are literal and only the inner ${number} is filled in, so the result is a
 * placeholder like {city} and not a finished name. The video_id is formed as in video, so
 * neighbours 1 and 2 have the same ids as the two videos on the welcome page. Of the texts, desc1
 * is the short line and desc2 the host's own words.
 */
const neighbour = (number: number, desc1: object, desc2: object) => ({
  name: `host-${number}`,
  video_id: `velmora000${number}`,
  title: `{host${number}}`,
  subtexts: { desc1, desc2 },
});

/** The pages behind the slides, by their kind. */
export const detailPages: Record<string, object> = {
  welcome: {
    title: {
      en: 'Earn while your car is parked',
      hi: 'कार खड़ी रहे, कमाई चलती रहे',
      ar: 'اكسب بينما سيارتك متوقفة',
      vi: 'Kiếm tiền khi xe đang đỗ',
      id: 'Hasilkan uang saat mobil parkir',
    },
    caption: {
      en: 'More than 25,000 owners share their cars with us',
      hi: '25,000 से ज़्यादा मालिक हमारे साथ कार शेयर करते हैं',
      ar: 'أكثر من 25,000 مالك يشاركون سياراتهم معنا',
      vi: 'Hơn 25.000 chủ xe đã tham gia cùng chúng tôi',
      id: 'Lebih dari 25.000 pemilik menyewakan mobilnya bersama kami',
    },
    cover: { type: 'image', src: picture('banner-1') },
    info: {
      en: 'Figures of the last twelve months',
      hi: 'पिछले बारह महीनों के आँकड़े',
      ar: 'أرقام الاثني عشر شهرًا الماضية',
      vi: 'Số liệu mười hai tháng qua',
      id: 'Angka dua belas bulan terakhir',
    },
    stats: [
      {
        text: '25K+',
        label: { en: 'hosts', hi: 'होस्ट', ar: 'مضيف', vi: 'chủ xe', id: 'host' },
      },
      {
        text: '1.2M',
        label: { en: 'trips', hi: 'ट्रिप', ar: 'رحلة', vi: 'chuyến đi', id: 'perjalanan' },
      },
      {
        text: '4.7',
        label: {
          en: 'average rating',
          hi: 'औसत रेटिंग',
          ar: 'متوسط التقييم',
          vi: 'điểm trung bình',
          id: 'rating rata-rata',
        },
      },
    ],
    sections: [
      {
        title: {
          en: 'How it works',
          hi: 'यह कैसे काम करता है',
          ar: 'كيف يعمل ذلك',
          vi: 'Cách thức hoạt động',
          id: 'Cara kerjanya',
        },
        cards: [
          step(
            'car-1',
            {
              en: '1. Add your car',
              hi: '1. अपनी कार जोड़ें',
              ar: '1. أضف سيارتك',
              vi: '1. Thêm xe của bạn',
              id: '1. Tambahkan mobil Anda',
            },
            {
              en: 'Its papers and a few photos are enough.',
              hi: 'काग़ज़ात और कुछ फ़ोटो काफ़ी हैं।',
              ar: 'تكفي أوراقها وبعض الصور.',
              vi: 'Chỉ cần giấy tờ và vài tấm ảnh.',
              id: 'Cukup surat-surat dan beberapa foto.',
            },
          ),
          step(
            'banner-2',
            {
              en: '2. Choose your days',
              hi: '2. अपने दिन चुनें',
              ar: '2. اختر أيامك',
              vi: '2. Chọn ngày của bạn',
              id: '2. Pilih hari Anda',
            },
            {
              en: 'Guests book only when you share.',
              hi: 'गेस्ट तभी बुक करते हैं जब आप शेयर करें।',
              ar: 'يحجز الضيوف فقط عندما تشارك.',
              vi: 'Khách chỉ đặt được khi bạn cho thuê.',
              id: 'Tamu hanya memesan saat Anda menyewakan.',
            },
          ),
          step(
            'banner-3',
            {
              en: '3. Get paid every week',
              hi: '3. हर हफ़्ते भुगतान पाएँ',
              ar: '3. احصل على أموالك أسبوعيًا',
              vi: '3. Nhận tiền mỗi tuần',
              id: '3. Terima bayaran tiap minggu',
            },
            {
              en: 'Straight to your bank account.',
              hi: 'सीधे आपके बैंक खाते में।',
              ar: 'مباشرة إلى حسابك البنكي.',
              vi: 'Chuyển thẳng vào tài khoản của bạn.',
              id: 'Langsung ke rekening bank Anda.',
            },
          ),
        ],
      },
      {
        title: {
          en: 'A day with a host',
          hi: 'एक होस्ट का दिन',
          ar: 'يوم مع مضيف',
          vi: 'Một ngày của chủ xe',
          id: 'Sehari bersama host',
        },
        cards: [
          video(
            1,
            {
              en: 'Handing over the keys',
              hi: 'चाबी सौंपना',
              ar: 'تسليم المفاتيح',
              vi: 'Giao chìa khóa',
              id: 'Menyerahkan kunci',
            },
            {
              en: 'Two minutes that matter',
              hi: 'दो ज़रूरी मिनट',
              ar: 'دقيقتان مهمتان',
              vi: 'Hai phút quan trọng',
              id: 'Dua menit yang penting',
            },
          ),
          video(
            2,
            {
              en: 'Getting your car ready',
              hi: 'कार को तैयार करना',
              ar: 'تجهيز سيارتك',
              vi: 'Chuẩn bị xe',
              id: 'Menyiapkan mobil',
            },
            {
              en: 'What guests love',
              hi: 'गेस्ट को क्या पसंद आता है',
              ar: 'ما يحبه الضيوف',
              vi: 'Điều khách yêu thích',
              id: 'Yang disukai tamu',
            },
          ),
        ],
      },
    ],
  },

  map: {
    title: {
      en: 'Your neighbours already earn',
      hi: 'आपके पड़ोसी पहले से कमा रहे हैं',
      ar: 'جيرانك يكسبون بالفعل',
      vi: 'Hàng xóm của bạn đang kiếm tiền',
      id: 'Tetangga Anda sudah menghasilkan',
    },
    caption: {
      en: 'Move the map to see other areas',
      hi: 'दूसरे इलाके देखने के लिए मैप खिसकाएँ',
      ar: 'حرّك الخريطة لترى مناطق أخرى',
      vi: 'Di chuyển bản đồ để xem khu vực khác',
      id: 'Geser peta untuk melihat daerah lain',
    },
    info: {
      en: 'Each amount is what one car earned on average in the last three months.',
      hi: 'हर रकम पिछले तीन महीनों में एक कार की औसत कमाई है।',
      ar: 'كل مبلغ هو متوسط ما كسبته سيارة واحدة في الأشهر الثلاثة الماضية.',
      vi: 'Mỗi con số là thu nhập trung bình của một xe trong ba tháng qua.',
      id: 'Setiap angka adalah penghasilan rata-rata satu mobil dalam tiga bulan terakhir.',
    },
    testimonials: [
      neighbour(
        1,
        {
          en: 'Two streets away, booked every weekend',
          hi: 'दो गली दूर, हर वीकेंड बुक',
          ar: 'على بعد شارعين، ومحجوزة كل عطلة أسبوع',
          vi: 'Cách hai con phố, cuối tuần nào cũng kín',
          id: 'Dua jalan dari sini, penuh setiap akhir pekan',
        },
        {
          en: 'I thought nobody would drive out here for a car. The first guest came after three days.',
          hi: 'मुझे लगा था कि कार के लिए यहाँ कोई नहीं आएगा। तीन दिन बाद पहला गेस्ट आ गया।',
          ar: 'ظننت أن لا أحد سيأتي إلى هنا من أجل سيارة، لكن أول ضيف جاء بعد ثلاثة أيام.',
          vi: 'Tôi nghĩ chẳng ai đến tận đây thuê xe. Ba ngày sau đã có khách đầu tiên.',
          id: 'Saya kira tak ada yang mau datang ke sini. Tamu pertama datang setelah tiga hari.',
        },
      ),
      neighbour(
        2,
        {
          en: 'The parking space pays for itself',
          hi: 'पार्किंग का खर्च खुद निकल आता है',
          ar: 'موقف السيارة يدفع ثمن نفسه',
          vi: 'Chỗ đỗ xe tự trả tiền cho mình',
          id: 'Biaya parkir terbayar sendiri',
        },
        {
          en: 'I work from home, so the car stood still all week. Now it is out four days of seven.',
          hi: 'मैं घर से काम करता हूँ, कार हफ़्ते भर खड़ी रहती थी। अब सात में से चार दिन चलती है।',
          ar: 'أعمل من المنزل وكانت السيارة متوقفة طوال الأسبوع. الآن تعمل أربعة أيام من سبعة.',
          vi: 'Tôi làm việc ở nhà nên xe đỗ cả tuần. Giờ bảy ngày thì bốn ngày xe chạy.',
          id: 'Saya bekerja dari rumah, mobil diam sepekan. Kini empat dari tujuh hari ia jalan.',
        },
      ),
    ],
  },

  earnings: {
    title: {
      en: 'What hosts earn in {city}',
      hi: '{city} में होस्ट की कमाई',
      ar: 'ما يكسبه المضيفون في {city}',
      vi: 'Thu nhập của chủ xe tại {city}',
      id: 'Penghasilan host di {city}',
    },
    caption: {
      en: 'Choose your car and your days above',
      hi: 'ऊपर अपनी कार और दिन चुनें',
      ar: 'اختر سيارتك وأيامك أعلاه',
      vi: 'Chọn xe và số ngày ở phía trên',
      id: 'Pilih mobil dan hari Anda di atas',
    },
    top_hosts: {
      title: {
        en: 'Top hosts this month',
        hi: 'इस महीने के टॉप होस्ट',
        ar: 'أفضل المضيفين هذا الشهر',
        vi: 'Chủ xe hàng đầu tháng này',
        id: 'Host teratas bulan ini',
      },
    },
  },

  faqs: {
    title: {
      en: 'Safe for you and your car',
      hi: 'आपके और आपकी कार के लिए सुरक्षित',
      ar: 'آمن لك ولسيارتك',
      vi: 'An toàn cho bạn và xe của bạn',
      id: 'Aman untuk Anda dan mobil Anda',
    },
    caption: {
      en: 'We look after both on every trip',
      hi: 'हर ट्रिप में हम दोनों का ख़याल रखते हैं',
      ar: 'نعتني بكليكما في كل رحلة',
      vi: 'Chúng tôi chăm lo cả hai trong mọi chuyến đi',
      id: 'Kami menjaga keduanya di setiap perjalanan',
    },
    cover: { type: 'image', src: picture('cover-safety') },
    sections: [
      {
        title: {
          en: 'How we protect you',
          hi: 'हम आपकी सुरक्षा कैसे करते हैं',
          ar: 'كيف نحميك',
          vi: 'Chúng tôi bảo vệ bạn thế nào',
          id: 'Cara kami melindungi Anda',
        },
        cards: [
          step('car-4', {
            en: 'Every trip is insured',
            hi: 'हर ट्रिप का बीमा है',
            ar: 'كل رحلة مؤمَّن عليها',
            vi: 'Mọi chuyến đi đều có bảo hiểm',
            id: 'Setiap perjalanan diasuransikan',
          }),
          video(3, {
            en: 'How we check guests',
            hi: 'हम गेस्ट की जाँच कैसे करते हैं',
            ar: 'كيف نتحقق من الضيوف',
            vi: 'Chúng tôi xác minh khách ra sao',
            id: 'Cara kami memeriksa tamu',
          }),
          step('banner-4', {
            en: 'Photos before and after',
            hi: 'पहले और बाद की फ़ोटो',
            ar: 'صور قبل الرحلة وبعدها',
            vi: 'Ảnh trước và sau chuyến đi',
            id: 'Foto sebelum dan sesudah',
          }),
        ],
      },
      {
        type: 'faqs',
        cards: [
          {
            question: {
              en: 'Who may drive my car?',
              hi: 'मेरी कार कौन चला सकता है?',
              ar: 'من يحق له قيادة سيارتي؟',
              vi: 'Ai được lái xe của tôi?',
              id: 'Siapa yang boleh mengemudikan mobil saya?',
            },
            answer: {
              en: 'Only the guest who booked it, after we have checked licence and identity.',
              hi: 'सिर्फ़ वही गेस्ट जिसने बुक किया है, लाइसेंस और पहचान की जाँच के बाद।',
              ar: 'الضيف الذي حجزها فقط، بعد التحقق من رخصته وهويته.',
              vi: 'Chỉ người đặt xe, sau khi chúng tôi kiểm tra bằng lái và danh tính.',
              id: 'Hanya tamu yang memesan, setelah SIM dan identitasnya kami periksa.',
            },
          },
          {
            icon: picture('icon-warning'),
            question: {
              en: 'What if there is an accident?',
              hi: 'दुर्घटना हो जाए तो?',
              ar: 'ماذا لو وقع حادث؟',
              vi: 'Nếu xảy ra tai nạn thì sao?',
              id: 'Bagaimana jika terjadi kecelakaan?',
            },
            answer: {
              en: 'We help your guest on the road, deal with the insurance and pay for the repair.',
              hi: 'हम सड़क पर गेस्ट की मदद करते हैं, बीमा संभालते हैं और मरम्मत का खर्च देते हैं।',
              ar: 'نساعد ضيفك على الطريق ونتولى التأمين وندفع تكلفة الإصلاح.',
              vi: 'Chúng tôi hỗ trợ khách trên đường, làm việc với bảo hiểm và trả chi phí sửa chữa.',
              id: 'Kami membantu tamu di jalan, mengurus asuransi, dan membayar perbaikan.',
            },
          },
          {
            icon: picture('icon-location'),
            question: {
              en: 'Can I see where my car is?',
              hi: 'क्या मैं देख सकता हूँ कि कार कहाँ है?',
              ar: 'هل يمكنني معرفة مكان سيارتي؟',
              vi: 'Tôi có xem được xe đang ở đâu không?',
              id: 'Bisakah saya melihat lokasi mobil?',
            },
            answer: {
              en: 'Cars with our device can be located, locked and unlocked from the app.',
              hi: 'हमारे डिवाइस वाली कार को ऐप से ढूँढा, लॉक और अनलॉक किया जा सकता है।',
              ar: 'السيارات المزودة بجهازنا يمكن تحديد موقعها وقفلها وفتحها من التطبيق.',
              vi: 'Xe gắn thiết bị của chúng tôi có thể định vị, khóa và mở từ ứng dụng.',
              id: 'Mobil dengan perangkat kami bisa dilacak, dikunci, dan dibuka dari aplikasi.',
            },
          },
        ],
      },
    ],
  },
};
