/*
 * Draws the time components with moments that bring out their different looks. Periods use fixed
 * moments, while countdowns get ends reckoned from the present, so that they still have time left
 * whenever the samples are opened.
 */
import { addMinutes } from 'date-fns/addMinutes';
import { format } from 'date-fns/format';
import { View } from 'react-native';

import { longText, type Samples } from '@/components/samples';

import { CountDownTimer } from './count-down-timer';
import { ListingTimeBlock } from './listing-time-block';
import { OtpTile } from './otp-tile';
import { StartEndTime } from './start-end-time';
import { StartEndTimeline } from './start-end-timeline';

/**
 * The offset fixes the instant, not the clock time on show: StartEndTimeline on a phone set to UTC
 * says 03:35 AM.
 */
const from = '2027-01-05T09:05:00+05:30';
const to = '2027-01-08T21:30:00+05:30';
/**
 * The seconds are cut off, so at 10:00:40 later(1) gives 10:01, only 20 seconds away. That is why
 * one minute is called half a minute below.
 */
const later = (minutes: number) => format(addMinutes(new Date(), minutes), 'yyyy-MM-dd HH:mm');

export const timeSamples: Samples = {
  StartEndTime: () => <StartEndTime starts={from} ends={to} />,
  StartEndTimeline: () => (
    <View style={{ gap: 24 }}>
      <StartEndTimeline starts={from} ends={to} />
      <StartEndTimeline dateFormat="string" starts={longText} ends={longText} />
    </View>
  ),
  ListingTimeBlock: () => (
    <View style={{ gap: 16 }}>
      <ListingTimeBlock
        startDate="Tue, 5th Jan"
        startTime="9:05 AM"
        endDate="Fri, 8th Jan"
        endTime="9:30 PM"
        diffText="3 days 12 hours"
      />
      <ListingTimeBlock type="no-border" fontSize="14" startDate="Today" endDate="Tomorrow" />
    </View>
  ),
  'CountDownTimer: 9 hours, 5 hours, 2 hours, half a minute': () => (
    <View style={{ gap: 8 }}>
      {[9 * 60, 5 * 60, 2 * 60, 1].map((minutes) => (
        <CountDownTimer key={minutes} endTime={later(minutes)} suffix="hrs" />
      ))}
      <CountDownTimer endTime={later(65)} hideSeconds />
    </View>
  ),
  OtpTile: () => (
    <View style={{ gap: 16 }}>
      <OtpTile data={{ label: 'Start code', otp: 4321 }} />
      <OtpTile data={{ label: longText, otp: '907856' }} />
    </View>
  ),
};
