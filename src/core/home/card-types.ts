import {
  anyRecord,
  flag,
  id,
  list,
  oneOf,
  record,
  screenCode,
  text,
  type Read,
} from '@/core/api/read';

const actionCardFields = {
  app_page: screenCode,
  icon: text,
  title: text,
  text,
  action_icon: text,
};

/** A row that opens a screen, on the dashboard and above the payouts. */
const homeActionCard = record(actionCardFields);
export type HomeActionCard = Read<typeof homeActionCard>;

// The carousel

const tooltip = record({ icon: text, text });
const boxTypes = oneOf('primary', 'warning', 'critical', 'danger', 'error');

const cardAction = record(
  {
    type: oneOf('button', 'cta-text', 'cta-text-v2'),
    text,
    text_color: text,
    /** A link without one dismisses its card. */
    app_page: screenCode,
  },
  'type',
);
export type ActionCarouselAction = Read<typeof cardAction>;

const statistic = record({
  value: id,
  label: text,
  /** Colours the value and the label of the first kind of statistics: "great", "good", "poor". */
  type: text,
  tooltip,
  insight: record({ icon: text, value: text, type: text, remark: text }),
});
export type CardStatistic = Read<typeof statistic>;

const nudgeAction = record({ type: boxTypes, icon: text, text, app_page: screenCode });
export type CardNudge = Read<typeof nudgeAction>;

const actionCarouselCard = record({
  /** A card of another type is an empty frame with its actions. */
  type: oneOf('primary-card', 'sub-card', 'sub-card-v2'),
  /** Names the card when it is dismissed, and chooses how its statistics are drawn. */
  card_name: text,
  actions: list(cardAction),
  bg_color: text,
  bg_image: text,
  heading: text,
  /** Some cards send one text in the place of the list. */
  sub_headings: (value: unknown) => list(text)(typeof value === 'string' ? [value] : value),
  todos: list(record({ text, checked: flag }), 'text'),
  stats: list(statistic, 'label'),
  info: record({ label: text, text, type: boxTypes, tooltip }),
  nudge_actions: nudgeAction,
  heading_icon: text,
  heading_color: text,
  subheading_color: text,
  tooltip,
});
export type ActionCarouselCard = Read<typeof actionCarouselCard>;

export const actionCardsAnswer = record({
  /** Show the carousel of `data`, not the list of `action_cards`. */
  new_homepage_enabled: flag,
  title: text,
  action_cards: list(homeActionCard, 'title'),
  data: list(actionCarouselCard),
});
export type ActionCardsAnswer = Read<typeof actionCardsAnswer>;

// Nudges

const nudgeCall = { url: text, method: text };

const nudgePopup = record({
  type: oneOf('celebratory_popup', 'warning_popup', 'critical_popup', 'info_popup'),
  title: text,
  text,
  cta: record({
    ...nudgeCall,
    type: oneOf('deep_link', 'api_call'),
    app_page: screenCode,
    text,
  }),
  close: record({ ...nudgeCall, type: oneOf('api_call') }),
  /** Goes along with the calls and to the screen that is opened. */
  metadata: anyRecord,
});
export type NudgePopup = Read<typeof nudgePopup>;

const nudgeLabel = record({
  type: oneOf('warning_label', 'critical_label', 'info_label'),
  title: text,
  text,
});
export type NudgeLabel = Read<typeof nudgeLabel>;

const nudgePayload = record({
  actions: list(record({ ...actionCardFields, metadata: anyRecord }), 'title'),
  popups: list(nudgePopup),
  labels: list(nudgeLabel),
});
export type NudgePayload = Read<typeof nudgePayload>;

export const nudgesAnswer = record({ data: record({ payload: nudgePayload }), ab_test: flag });
export type NudgesAnswer = Read<typeof nudgesAnswer>;
