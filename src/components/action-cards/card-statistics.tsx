/*
 * Draws the figures of a primary card in two layouts, each with an optional line of information
 * and a nudge below. Both take the same props, so the primary card can swap one for the other by
 * name. Numbers pass through `figure` for shortening, and the words that rate them are turned into
 * colours by `ratingColour`. A press on the nudge ends in `onNudge`; the second layout reports it
 * first.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { TooltipIcon } from '@/components/tooltip/tooltip-icon';
import type { ActionCarouselCard, CardNudge, CardStatistic } from '@/core/home/card-types';
import { reportOnHome } from '@/core/home/report';
import { formatNumber } from '@/core/utils/common-utils';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

import { boxes, ratingColour } from './looks';
import { NudgeBox } from './nudge-box';

/**
 * The nudge is handed back as it came in the card, so the owner can read from it where to go.
 */
interface Props {
  card: ActionCarouselCard;
  onNudge: (nudge: CardNudge) => void;
}

/**
 * Shortens numbers and leaves text as the server wrote it: 1234 becomes '1K' with 0 decimals and
 * '1.23K' with 2, whereas a value such as '12%' stays unchanged.
 */
const figure = (value: CardStatistic['value'], decimals: number) =>
  typeof value === 'number' ? formatNumber(value, decimals) : value;

/** Figures whose colour rates them. */
export function StatsCardV1({ card: { stats, info, nudge_actions: nudge }, onNudge }: Props) {
  // Undefined when the information has no type. The text then has no border or ground and is set
  // in the button typography; with the type 'critical', say, it gets that box's three colours.
  // Here the information appears only beside a nudge that has a text.
  const box = info?.type && boxes[info.type];
  return (
    <View style={styles.block}>
      {stats.length > 0 && (
        <View style={styles.row}>
          {stats.map(({ value, label, type, tooltip }, index) => (
            <View key={index} style={styles.figure}>
              <Text style={[typography.h6Default, ratingColour(type)]}>{figure(value, 0)}</Text>
              <View style={styles.label}>
                <Text style={[typography.captionDefault, styles.small, ratingColour(type)]}>
                  {label}
                </Text>
                {tooltip?.text ? <TooltipIcon {...tooltip} text={tooltip.text} size={13} /> : null}
              </View>
            </View>
          ))}
        </View>
      )}
      {nudge?.text && info?.text ? (
        <Text
          style={[
            box ? typography.body2Default : typography.button2Default,
            box && [styles.info, { borderColor: box.border, backgroundColor: box.background }],
            box && { color: box.text },
          ]}
        >
          {info.text}
        </Text>
      ) : null}
      {nudge?.text ? <NudgeBox nudge={nudge} onPress={() => onNudge(nudge)} /> : null}
    </View>
  );
}

/** Figures in cells, each with what has changed. */
export function StatsCardV2({ card, onNudge }: Props) {
  // The card's name doubles as the title in the report. Unlike the first layout, this one shows
  // the information even when there is no nudge.
  const { card_name: title, stats, info, nudge_actions: nudge } = card;

  // Wraps `onNudge` so that the press is reported before the owner acts on it, which may well take
  // the host to another screen. The first layout calls `onNudge` directly and sends no report from
  // here.
  function press(pressed: CardNudge) {
    const activity = 'action_card_nudge';
    // The first object describes the event by activity and title, the second by category, activity
    // and values; the card's name goes into both, as `title` and as `values`.
    reportOnHome(
      { activity, title },
      { category_id: 'new_homepage_action_card', activity, values: title },
    );
    onNudge(pressed);
  }
  // Parts without content are left out whole, so the gap of 12 never surrounds an empty row. An
  // insight may lack its value or its remark; the missing half becomes empty text, since the
  // template would otherwise print 'undefined'.
  return (
    <View style={styles.block}>
      {stats.length > 0 && (
        <View style={styles.row}>
          {stats.map(({ value, label, tooltip, insight }, index) => (
            <View key={index} style={styles.cell}>
              <Text style={typography.subheadDefault}>{figure(value, 2)}</Text>
              <View style={styles.label}>
                <Text style={[typography.captionSecondary, styles.small]}>{label}</Text>
                {tooltip?.text ? (
                  <TooltipIcon {...tooltip} text={tooltip.text} size={16} labelFor={label} />
                ) : null}
              </View>
              {insight && (
                <View style={styles.label}>
                  {insight.icon ? (
                    <Image source={{ uri: insight.icon }} style={styles.insightIcon} />
                  ) : null}
                  <Text
                    style={[typography.captionDefault, styles.small, ratingColour(insight.type)]}
                  >
                    {`${insight.value ?? ''} ${insight.remark ?? ''}`}
                  </Text>
                </View>
              )}
            </View>
          ))}
        </View>
      )}
      {info?.text ? (
        <View style={styles.label}>
          <Text style={[typography.captionDefault, styles.infoLine]}>{info.text}</Text>
          {info.tooltip?.text ? (
            <TooltipIcon
              {...info.tooltip}
              text={info.tooltip.text}
              size={16}
              labelFor={info.text}
            />
          ) : null}
        </View>
      ) : null}
      {nudge?.text ? <NudgeBox nudge={nudge} onPress={() => press(nudge)} /> : null}
    </View>
  );
}

/**
 * Plain figures start from 22% of the row and grow: four take 88% and leave the rest for the gaps,
 * while two stretch to about half each. Cells have `flex: 1` instead, so they are equally wide
 * whatever they contain.
 */
const styles = StyleSheet.create({
  block: { gap: 12 },
  row: { flexDirection: 'row', gap: 8 },
  figure: { flexGrow: 1, flexBasis: '22%', flexShrink: 1 },
  cell: {
    flex: 1,
    gap: 2,
    padding: 8,
    borderRadius: 8,
    backgroundColor: theme['color-background-section'],
  },
  label: { flexDirection: 'row', alignItems: 'center' },
  small: { flexShrink: 1, fontSize: 11, lineHeight: 14, letterSpacing: 0 },
  insightIcon: { width: 8, height: 8, marginEnd: 4 },
  info: { padding: 12, borderWidth: 1, borderRadius: 8 },
  infoLine: { flexShrink: 1 },
});
