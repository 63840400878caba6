/*
 * Describes the answers behind the landing page and its earnings calculator as readers, from which
 * the types are derived, so a field is changed in one place for both. The page is a list of
 * sections; the key of a section selects the reader for its remaining fields.
 */
import { anyRecord, flag, list, number, record, text, variants, type Read } from '@/core/api/read';

const benefit = record(
  {
    title: text,
    sub_title: text,
    image_url: text,
    popup_data: record({
      heading: text,
      data_points: list(record({ icon_url: text, lable: text, sub_lable: text }, 'lable'), 'lable'),
    }),
  },
  'title',
);
export type Benefit = Read<typeof benefit>;

/** Only those with a video are shown. */
const testimonial = record({
  video_url: text,
  video_heading: text,
  /** The positions of the words that stand out, from 0. */
  highlighted_texts_index: list(number),
  user_dp_url: text,
  user_details: record({ name: text, info: text }),
});
export type Testimonial = Read<typeof testimonial>;

const faqGroup = record(
  {
    title: text,
    icon: text,
    description: list(record({ question: text, answer: text }, 'question'), 'question'),
  },
  'title',
);

/**
 * These names must stay in lower case, because the key is lowered before it is looked up: "FAQ"
 * finds faq. A value without a key is looked up as "undefined", which matches nothing here.
 */
const sections = variants('key', {
  start_entrepreneurial_journey: record({ title: text, subtitle: text, info: text }),
  earning_calculator: record({
    title: text,
    earning_potential: record({
      car_earnings_data: record({ price_string: text, name: text }),
      icon: record({ tool_tip: record({ text }) }),
    }),
  }),
  benefits: record({ title: text, are_cards_clickable: flag, cards: list(benefit, 'title') }),
  testimonials: record({ title: text, cards: list(testimonial, 'video_url') }),
  faq: record({ title: text, cards: list(faqGroup, 'title') }),
  more_questions: record({ title: text }),
});

/** The server writes the keys in any letter case. */
const section = (value: unknown) =>
  sections({ ...anyRecord(value), key: String(anyRecord(value)?.key).toLowerCase() });

export type LandingSection = Read<typeof section>;
/**
 * Narrows the union by its key: SectionOf<'faq'> is the section whose cards are groups of
 * questions.
 */
export type SectionOf<Key extends LandingSection['key']> = Extract<LandingSection, { key: Key }>;

export const landingPage = record({ data: list(section, 'key') });

/** What the owners of a car earn with it. */
const calculatorCar = record({ name: text, price_string: text }, 'name');
export type CalculatorCar = Read<typeof calculatorCar>;

/**
 * A list of cars with the same two fields as the single car in the earning_calculator section.
 */
export const calculatorData = record({ data: list(calculatorCar, 'name') });
