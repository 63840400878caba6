import {
  anyRecord,
  flag,
  id,
  ifGiven,
  list,
  number,
  oneOf,
  record,
  screenCode,
  text,
  time,
  valuesOf,
  type Read,
} from '@/core/api/read';

const note = record({ icon: text, message: text });

const earning = record({ label: text, amount: number, highlight: text });

/** Some labels come with a title and the row's colour of their own. */
const labelledEarning = (value: unknown) => {
  const found = earning(value);
  const label = anyRecord(anyRecord(value)?.label);
  return found && label
    ? { ...found, label: text(label.title), highlight: text(label.highlight) }
    : found;
};

/** Where the guest gets the car and brings it back. */
const place = record({ lat: number, lng: number, address: text });

const bookingFields = {
  /** Opens the booking's details. */
  booking_id: id,
  /** The booking id that the host reads; also the id of its checklists and their photos. */
  confirmation_key: text,
  booking_type: oneOf('upcoming', 'ongoing', 'completed', 'cancelled', 'not_served'),
  booking_type_label: text,
  /** Everything but a "pickup" is brought to the guest. */
  booking_tag: oneOf('pickup', 'doorstep', 'airport'),
  /** Local times, "yyyy-MM-dd HH:mm" */
  starts: time,
  ends: time,
  car: record({ id, name: text, license: text, car_image: text }),
  user_name: text,
  tag: record({ text, bg_color: text }),
  jit_booking: record({
    image_url: text,
    values: valuesOf(record({ text, percentage: text })),
  }),
  message_highlight: record({ text, icon: text, text_color: text }),
  message: text,
  dispute_education: list(note, 'message'),
  /** The messages are HTML with bold words. */
  info: list(note, 'message'),
  /** The code that the guest needs at a car without keyless entry: never log or track it. */
  non_kle_otp: record({ label: text, otp: text }, 'otp'),
  show_crediting_in: flag,
  crediting_in: record({
    crediting_in: time,
    crediting_in_label: text,
    /** Show the day, not a countdown. */
    crediting_by_flag: flag,
  }),
  old_booking: flag,
  old_booking_message: text,
  /** The end of the open checklist window, in local time. */
  fill_checklist_within: time,
  card_label: text,
  delivery_object: record({
    title: record({ text, timestamp: time }),
    todos: list(text),
    /** Asks for the number under which the guest can be called. */
    call_config: record({
      cta: text,
      action: record({ type: oneOf('api_call'), url: text, params: anyRecord }),
    }),
    locations: place,
  }),
  chat_config: record({ channel_url: text, label: text, unread_count: number }),
  /** The host has a checklist to fill. */
  action_card: flag,
  checklist_btn_label: text,
  /** "16" is the checklist before the trip, every other the one after it. */
  checklist_type: text,
};

export const bookingRecord = record({
  ...bookingFields,
  earnings: ifGiven((value: unknown) =>
    list(labelledEarning, 'label')(Array.isArray(value) ? value : [value]),
  ),
});
export type BookingRecord = Read<typeof bookingRecord>;

const checklistWindow = record({ time, type: text });

export const bookingDetailsRecord = record({
  ...bookingFields,
  host_rating: record({ rating: number, feedback_title: text, feedback_text: text }),
  /** The breakdown of each amount, by kind. */
  earnings: anyRecord,
  guest_details: anyRecord,
  car_ready_checklist_opened: flag,
  car_ready_checklist_filled: flag,
  kle_fleet_checklist_opened: flag,
  kle_fleet_checklist_filled: flag,
  checklist_status_text: text,
  start_checklist_details: checklistWindow,
  end_checklist_details: checklistWindow,
  fetch_feedback_survey: flag,
});
export type BookingDetailsRecord = Read<typeof bookingDetailsRecord>;

export const bookingsCells = record({
  /** The titles of the groups, in the order in which they are shown. */
  sections: (value: unknown): Record<string, string> =>
    Object.fromEntries(
      Object.entries(anyRecord(value) ?? {}).map(([key, title]) => [key, text(title) ?? '']),
    ),
  bookings: list(bookingRecord, 'booking_type'),
  /** A survey that the dashboard opens once. */
  feedback_survey_object: record(
    { booking_id: id, app_page: screenCode, touch_point: text },
    'booking_id',
  ),
});
export type BookingsCells = Read<typeof bookingsCells>;
