import type { OwnText } from './types';

export const ownPlaces = {
  'my-position': {
    en: 'Go to my location',
    ar: 'الانتقال إلى موقعي',
    vi: 'Đến vị trí của tôi',
    id: 'Ke lokasi saya',
    fil: 'Pumunta sa lokasyon ko',
    hi: 'मेरी लोकेशन पर जाएँ',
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
} satisfies Record<string, OwnText>;
