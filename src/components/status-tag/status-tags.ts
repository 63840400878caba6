/** How a status looks; `text` is its label in the translation section "label". */
interface TagLook {
  text: string;
  bgColor: string;
  color: string;
}

/**
 * The type accepts any number as a key, though a table lists just a few, so a lookup needs
 * `default` as its fallback.
 */
type StatusTable = Record<number, TagLook> & { default: TagLook };

const unknown: TagLook = { text: '', bgColor: '#9b9b9b', color: '#ffffff' };

/**
 * These four looks are shared by the listing and booking tables; a colour changed here changes in
 * both.
 */
const live: TagLook = { text: 'live', bgColor: '#7ed321', color: '#ffffff' };
const upcoming: TagLook = { text: 'upcoming', bgColor: '#dd833c', color: '#ffffff' };
const completed: TagLook = { text: 'completed', bgColor: '#4a90e2', color: '#ffffff' };
const cancelled: TagLook = { text: 'cancelled', bgColor: '#9b9b9b', color: '#ffffff' };

/**
 * Code 1 is an ordinary ribbon here, unlike in the other two tables, where StatusTag draws its
 * live marker instead.
 */
export const paymentStatusTags: StatusTable = {
  1: { text: 'pending', bgColor: '#f5a623', color: '#ffffff' },
  2: { text: 'overdue', bgColor: '#ee5a57', color: '#fdf2f3' },
  3: { text: 'paid', bgColor: '#33414f', color: '#f1f7ed' },
  4: { text: 'earned', bgColor: '#10a310', color: '#ffffff' },
  5: { text: 'processing', bgColor: '#9f9f9f', color: '#ffffff' },
  6: { text: 'credited', bgColor: '#33414f', color: '#f1f7ed' },
  default: unknown,
};

/** The server numbers the states of listings and of bookings differently. */
export const listingStatusTags: StatusTable = {
  0: upcoming,
  1: live,
  2: completed,
  3: cancelled,
  default: unknown,
};

/**
 * Code 2 is upcoming here but completed for a listing, and 0 has no entry, so it falls to the
 * default.
 */
export const bookingStatusTags: StatusTable = {
  1: live,
  2: upcoming,
  3: completed,
  4: cancelled,
  default: unknown,
};
