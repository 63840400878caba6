import {
  flag,
  id,
  ifGiven,
  list,
  number,
  record,
  screenCode,
  text,
  type Read,
} from '@/core/api/read';

/** What the host should do before sharing a car. A prompt without `cards` counts as none. */
const listingCreationPrompt = record(
  {
    title: text,
    button_label: text,
    button_label_2: text,
    cards: ifGiven(list(record({ title: text, text, icon: text }), 'title')),
    skippable: flag,
    /** Stands in the place of the title and the cards. */
    revised_card: record({
      title: text,
      icon: text,
      text: list(record({ normal_text: text, highlight_text: text }), 'normal_text'),
    }),
    /** When the host skips the prompt, the car can be shared only after this many days. */
    new_card: record({ min_days_gap_for_listing: number }),
    app_page: screenCode,
  },
  'cards',
);
export type ListingCreationPrompt = Read<typeof listingCreationPrompt>;

export const creationCheck = record({ action_prompt: listingCreationPrompt });

/** A change of a listing. `confirm` 0 asks what the change would do, 1 makes it. */
export interface ListingChange {
  listing_id: string | number;
  /** "yyyy-MM-dd HH:mm", or the times of a suggestion as they came. */
  starts: string;
  ends: string;
  confirm: 0 | 1;
  /** -1 no choice, 1 merge with the listings that overlap, 2 cancel those. */
  overlap_type?: -1 | 1 | 2;
}

export const listingModifyResponse = record({
  title: text,
  /** The text of the result: one or the other. */
  msg: text,
  reschedule_msg: text,
  show_merge: flag,
  show_cancel: flag,
  show_confirmation: flag,
  show_cancellation: flag,
  merge_disclaimer: text,
  cancel_disclaimer: text,
  cancellation_charges: number,
  cancel_listings: list(record({ listing_id: id, start_date: text, end_date: text }), 'listing_id'),
  new_listing: record({ start_date: text, end_date: text }),
  show_support_number_card: flag,
});
export type ListingModifyResponse = Partial<Read<typeof listingModifyResponse>>;
