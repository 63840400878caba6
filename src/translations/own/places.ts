/*
 * Holds the labels of a map's controls, the messages for a search without results and the
 * invitation to choose a city.
 */
import type { OwnText } from './types';

/**
 * `no-places` also advises what to try next, while `nothing-found` only states the result, so they
 * are not interchangeable. A misspelt key such as `zoom-inn` still compiles, through the last
 * overload of `translate`, but its result may then be undefined; the mistake shows only where a
 * string is required.
 */
export const ownPlaces = {
  'my-position': {
    en: 'Go to my location',
    ar: 'الانتقال إلى موقعي',
    vi: 'Đến vị trí của tôi',
    id: 'Ke lokasi saya',
    fil: 'Pumunta sa lokasyon ko',
    hi: 'मेरी लोकेशन पर जाएं',
  },
  'zoom-in': {
    en: 'Zoom in',
    ar: 'تكبير',
    vi: 'Phóng to',
    id: 'Perbesar',
    fil: 'Palakihin',
    hi: 'बड़ा करें',
  },
  'zoom-out': {
    en: 'Zoom out',
    ar: 'تصغير',
    vi: 'Thu nhỏ',
    id: 'Perkecil',
    fil: 'Paliitin',
    hi: 'छोटा करें',
  },
  'no-places': {
    en: 'No place found. Check the spelling, or search for something near it.',
    ar: 'لم يتم العثور على أي مكان. تحقق من الكتابة أو ابحث عن مكان قريب منه.',
    vi: 'Không tìm thấy địa điểm nào. Hãy kiểm tra chính tả hoặc tìm một nơi gần đó.',
    id: 'Tempat tidak ditemukan. Periksa ejaannya atau cari tempat di dekatnya.',
    fil: 'Walang nahanap na lugar. Suriin ang baybay o maghanap ng malapit dito.',
    hi: 'कोई जगह नहीं मिली। वर्तनी जांचें या आस-पास की कोई जगह खोजें।',
  },
  'nothing-found': {
    en: 'Nothing found',
    ar: 'لا توجد نتائج',
    vi: 'Không tìm thấy kết quả',
    id: 'Tidak ada hasil',
    fil: 'Walang nahanap',
    hi: 'कुछ नहीं मिला',
  },
  'choose-city': {
    en: 'Choose a city to see what your car can earn there.',
    ar: 'اختر مدينة لترى كم يمكن أن تربح سيارتك فيها.',
    vi: 'Chọn thành phố để xem xe của bạn có thể kiếm được bao nhiêu ở đó.',
    id: 'Pilih kota untuk melihat berapa penghasilan mobil Anda di sana.',
    fil: 'Pumili ng lungsod para makita kung magkano ang kikitain ng kotse mo roon.',
    hi: 'शहर चुनें और देखें कि वहां आपकी कार कितना कमा सकती है।',
  },
} satisfies Record<string, OwnText>;
