/*
 * Holds the label for playing a video; without a `title` param, `{title}` stays in the text.
 */
import type { OwnText } from './types';

export const ownVideo = {
  'play-video': {
    en: 'Play the video: {title}',
    ar: 'تشغيل الفيديو: {title}',
    vi: 'Phát video: {title}',
    id: 'Putar video: {title}',
    fil: 'I-play ang video: {title}',
    hi: 'वीडियो चलाएं: {title}',
  },
} satisfies Record<string, OwnText>;
