/*
 * Shows when a trip's earnings arrive: as a plain date, or as a countdown with a bar that fills
 * up. CreditingRow decides whether there is anything to show and in which form, while the bar
 * keeps its own clock and redraws itself once a minute.
 */
import { format } from 'date-fns/format';
import { isPast } from 'date-fns/isPast';
import { parseISO } from 'date-fns/parseISO';
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { CountDownTimer } from '@/components/time/count-down-timer';
import type { BookingRecord } from '@/core/bookings/types';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

/**
 * In milliseconds; it is both the tick of the bar and the divisor that turns a time span into
 * minutes.
 */
const MINUTE = 60_000;

/** When the earnings of a trip reach the host: as a day, or as a countdown over its progress. */
export function CreditingRow({ show_crediting_in, crediting_in }: BookingRecord) {
  const { crediting_in: time, crediting_in_label: label, crediting_by_flag } = crediting_in ?? {};
  if (!show_crediting_in || !time) return null;
  const moment = parseISO(time);
  // Nothing is left to announce once the moment has passed.
  if (isPast(moment)) return null;
  // The bar is keyed by the time, so a changed moment mounts a new bar that measures from its own
  // beginning.
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <Text style={[typography.captionDefault, styles.label]}>{label}</Text>
        {crediting_by_flag ? (
          <Text style={typography.captionDefault}>{format(moment, 'dd/MM/yyyy')}</Text>
        ) : (
          <CountDownTimer
            endTime={format(moment, 'yyyy-MM-dd HH:mm')}
            suffix="hrs"
            style={styles.countdown}
          />
        )}
      </View>
      {!crediting_by_flag && <HorizontalProgressBar key={time} until={moment.getTime()} />}
    </View>
  );
}

/** How full the bar is at first, by the minutes that are left. */
const startOf = (minutes: number) => (minutes > 480 ? 25 : minutes > 240 ? 60 : 80);

/** Fills up until the money is there. */
function HorizontalProgressBar({ until }: { until: number }) {
  // Kept from the first render, as both the starting width and the share of time gone are measured
  // from it.
  const [begin] = useState(() => Date.now());
  const [now, setNow] = useState(begin);
  useEffect(() => {
    const ticking = setInterval(() => setNow(Date.now()), MINUTE);
    return () => clearInterval(ticking);
  }, []);
  // Taken from begin and not from now, or the width would jump whenever the time left crossed a
  // step.
  const start = startOf((until - begin) / MINUTE);
  // With 300 minutes left at first, the bar starts at 60; after 150 of them done is 0.5 and the
  // width 60 + 40 * 0.5 = 80%. The ticks redraw only the bar, so the moment can pass while it is
  // on screen, and the cap holds it at 100%.
  const done = Math.min((now - begin) / (until - begin), 1);
  return (
    <View aria-hidden style={styles.bar}>
      <View style={[styles.filled, { width: `${start + (100 - start) * done}%` }]} />
    </View>
  );
}

/**
 * The bar's margins of -12 undo the padding of 12 in the box of booking-earnings.tsx; change them
 * together.
 */
const styles = StyleSheet.create({
  block: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { flex: 1 },
  countdown: { fontSize: 12, lineHeight: 16 },
  bar: {
    height: 4,
    marginHorizontal: -12,
    marginBottom: -12,
    backgroundColor: theme['color-background-timeline'],
  },
  filled: { height: 4, backgroundColor: theme['color-background-primary'] },
});
