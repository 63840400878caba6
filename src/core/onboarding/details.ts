import { anyRecord, list, number, record, text, type Read } from '@/core/api/read';

import { nearbyHost } from './carousel';

/** With a picture or a video at `url`, which for a video is its id. */
const mediaCard = record({ type: text, url: text, title: text, caption: text });
export type MediaCard = Read<typeof mediaCard>;

const faq = record({ icon: text, question: text, answer: text }, 'question');
export type Faq = Read<typeof faq>;

interface DetailSection {
  title?: string;
  /** Either of them. */
  cards?: MediaCard[];
  faqs?: Faq[];
}

const section = (value: unknown): DetailSection => {
  const { title, type, cards } = anyRecord(value) ?? {};
  return {
    title: text(title),
    ...(type === 'faqs'
      ? { faqs: list(faq, 'question')(cards) }
      : { cards: list(mediaCard)(cards) }),
  };
};

const topHost = record(
  { rank: number, name: text, car: list(text), currency: text, earning: number },
  'rank',
  'name',
);
export type TopHost = Read<typeof topHost>;

const testimonial = record(
  { name: text, video_id: text, title: text, subtexts: record({ desc1: text, desc2: text }) },
  'name',
);
export type HostStory = Read<typeof testimonial>;

/** The page behind a slide; each kind of page has some of the fields. */
export const onboardingDetails = record({
  title: text,
  caption: text,
  info: text,
  cover: record({ type: text, src: text }),
  stats: list(record({ text, label: text }), 'label'),
  sections: list(section, 'title'),
  top_hosts: record({ title: text, data: list(topHost, 'rank') }),
  host_details: list(nearbyHost, 'latitude'),
  testimonials: list(testimonial, 'name'),
});
export type OnboardingDetailData = Read<typeof onboardingDetails>;
