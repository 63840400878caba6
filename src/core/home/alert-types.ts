import {
  anyRecord,
  flag,
  id,
  list,
  number,
  oneOf,
  record,
  screenCode,
  text,
  time,
  valuesOf,
  variants,
  type Read,
} from '@/core/api/read';

const carArrival = record({
  dropoff_status: record({ title: text, status: text }),
  booking: record({ id_title: text, id, starts: time, ends: time }),
  delivery_partner: record({ name_title: text, name: text, phone_title: text, phone: text }),
  eta: record({ title: text, value: text }),
});
export type CarArrival = Read<typeof carArrival>;

const blockInfo = record({
  title: text,
  title_color: text,
  start_time: text,
  end_time: text,
  impact: record({ label: text, text }),
});
export type BlockInfo = Read<typeof blockInfo>;

/** The cards among the home alerts, by the code of the screen that each is about. */
export const homeAlert = variants('app_page', {
  '10': record({
    text,
    action_text: text,
    icon_url: text,
    /** The checklist to open. */
    metadata: anyRecord,
  }),
  '28': record({ metadata: blockInfo }),
  '37': record({ show_support_number_card: flag }),
  '111': record({ metadata: carArrival }),
});
export type HomeAlert = Read<typeof homeAlert>;
export type ChecklistAlert = Extract<HomeAlert, { app_page: '10' }>;

/** The names of the popups that the app can show. */
export const popupNames = [
  'booking_allocation',
  'booking_start_checklist',
  'booking_end_checklist',
  'rating_penalty',
  'upload_car_image',
  'add_car_info',
  'device_fitment_enable',
  'add_rc_details',
  'update_invalid_email',
  'rating_reward',
  'payout_celebration',
  'pause_start',
  'pause_ongoing',
  'host_booking_denial',
  'jit_booking_allocation',
  'damage_reported',
  'app_rating',
  'shadow_ban',
] as const;
export type PopupName = (typeof popupNames)[number];

const surveyOption = record(
  { id, title: text, other: record({ label: text, placeholder: text }) },
  'id',
);

const popupMetadata = record({
  app_page: screenCode,
  booking_confirmation_key: text,
  booking_id: id,
  car_id: id,
  car_license: text,
  is_delivery: flag,
  /** "yyyy-MM-dd HH:mm:ss xx" */
  pause_starts: text,
  pause_ends: text,
  listing_id: id,
  image_url: text,
  values: valuesOf(record({ percentage: text, text })),
});

const popup = record(
  {
    popup_name: oneOf(...popupNames),
    main_text: text,
    sub_text: text,
    /** Rows that stand in the place of `sub_text`. */
    sub_text_list: list(record({ text, iconUrl: text }), 'text'),
    heading_color: text,
    main_text_colour: text,
    pre_heading: record({ icon: text, title_text: text }),
    popup_height: number,
    show_close_button: flag,
    /** Seconds that a celebration stays. */
    duration: number,
    cta: record({
      title: text,
      icon: text,
      /** `url` is a path of the service API, or for a "deeplink" the code of a screen. */
      action: record({
        type: oneOf('api_call', 'deeplink', 'api_call_deeplink'),
        url: text,
        method: text,
      }),
    }),
    survey_details: record({
      tag_category_id: id,
      questions: list(record({ id, value: text, options: list(surveyOption, 'title') }), 'id'),
    }),
  },
  'popup_name',
);

/**
 * A popup of the dashboard. The server gives them no id: `key`, made of the name, the texts and the
 * metadata, tells them apart. A survey without an option could never be answered, and is left out.
 */
export const homeAlertPopup = (value: unknown) => {
  const found = popup(value);
  if (!found) return undefined;
  const isSurvey = found.popup_name === 'host_booking_denial';
  if (isSurvey && !found.survey_details?.questions.some(({ options }) => options.length)) {
    return undefined;
  }
  const { meta_data, metadata = {} } = anyRecord(value) ?? {};
  const given = anyRecord(meta_data) ?? anyRecord(metadata) ?? {};
  const { popup_name, main_text, sub_text, sub_text_list } = found;
  return {
    ...found,
    metadata: { ...given, ...popupMetadata(given) } as PopupMetadata,
    key: JSON.stringify([popup_name, main_text, sub_text, sub_text_list, given]),
  };
};
/** What the app reads of a popup's data; all of it goes on to the screen that the popup opens. */
export type PopupMetadata = Read<typeof popupMetadata> & Record<string, unknown>;
export type HomeAlertPopup = Read<typeof homeAlertPopup>;

/** What the host answers to the survey of a "host_booking_denial". */
export interface HostDenialSurveyAnswer {
  tag_category_id?: string | number;
  reasons: { id: string | number; value: string }[];
}
