import { Platform } from 'react-native';

import { settings } from '@/core/config/settings';

interface Place {
  lat?: number;
  lng?: number;
}

/** Encoded whole: a bracket or an ampersand of a car's name would cut the link. */
const encode = (text: string) =>
  encodeURIComponent(text).replace(/[()]/g, (bracket) => (bracket === '(' ? '%28' : '%29'));

/** Opens the phone's maps application at a place, under a label. */
export function mapLink({ lat, lng }: Place, label: string): string {
  return Platform.OS === 'android'
    ? `geo:0,0?q=${lat},${lng}(${encode(label)})`
    : `${settings.mapsSearchUrl}${encode(`${label}@${lat},${lng}`)}`;
}
