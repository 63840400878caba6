import { Platform } from 'react-native';

import { settings } from '@/core/config/settings';

interface Place {
  lat?: number;
  lng?: number;
  address?: string;
}

/** Encoded whole: a bracket or an ampersand of a car's name would cut the link. */
const encode = (text: string) =>
  encodeURIComponent(text).replace(/[()]/g, (bracket) => (bracket === '(' ? '%28' : '%29'));

/** Opens the phone's maps application at a place, under a label, or looks for the place's address. */
export function mapLink({ lat, lng, address = '' }: Place, label: string): string {
  const isAndroid = Platform.OS === 'android';
  const search = isAndroid ? 'geo:0,0?q=' : settings.mapsSearchUrl;
  if (!lat || !lng) return search + encode(address);
  return (
    search + (isAndroid ? `${lat},${lng}(${encode(label)})` : encode(`${label}@${lat},${lng}`))
  );
}
