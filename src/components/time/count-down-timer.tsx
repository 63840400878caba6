/*
 * Counts down to a given end, as hours, minutes and seconds or in a shorter form without seconds.
 * The outer component keys the inner one by its end time, so a new end starts with fresh state
 * instead of showing the old remainder until the next tick.
 */
import { useEffect, useState } from 'react';
import { type StyleProp, Text, type TextStyle } from 'react-native';

import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

import { remainingTime, zeroPad } from './remaining-time';

interface Props {
  /** A local time written "yyyy-MM-dd HH:mm". */
  endTime: string;
  hideSeconds?: boolean;
  suffix?: string;
  style?: StyleProp<TextStyle>;
}

/** The time left until an end, taken from the clock at every tick. */
export const CountDownTimer = (props: Props) => <Count key={props.endTime} {...props} />;

function Count({ endTime, hideSeconds = false, suffix = '', style }: Props) {
  const [{ hour, minute, second }, setLeft] = useState(() => remainingTime(endTime));
  // The three parts share one sign, so this holds at zero and after it. The interval then stops,
  // and 00:00:00 stays; a timer mounted a second or more too late shows nothing.
  const over = hour <= 0 && minute <= 0 && second <= 0;

  useEffect(() => {
    if (over) return;
    const ticking = setInterval(() => setLeft(remainingTime(endTime)), 1000);
    return () => clearInterval(ticking);
  }, [endTime, over]);

  if (hour < 0 || minute < 0 || second < 0) return null;
  if (hideSeconds) {
    // Two hours and five minutes give "02 hours : 05 mins", five minutes alone "05 mins".
    const hours = hour > 0 ? `${zeroPad(hour)} hours : ` : '';
    return (
      <Text style={[typography.body2Default, style]}>{`${hours}${zeroPad(minute)} mins`}</Text>
    );
  }
  const time = [hour, minute, second].map(zeroPad).join(':');
  return (
    <Text style={[typography.title1Default, { color: urgency(hour) }, style]}>
      {`${time} ${suffix}`.trimEnd()}
    </Text>
  );
}

/**
 * 3:59:59 is still an error colour, 4:00:00 a warning, and from 8:00:00 on the primary colour.
 */
function urgency(hour: number): string {
  if (hour < 4) return theme['color-text-error'];
  return hour < 8 ? theme['color-text-warning'] : theme['color-text-primary'];
}
