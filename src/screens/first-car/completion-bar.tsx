/*
 * Draws progress as a row of numbered circles with a line between neighbours, and a second row
 * with the labels. No state is kept: both rows, the colours and the values for screen readers
 * follow from the two props at each render. The labels also serve as React keys, so they must
 * differ from each other.
 */
import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { typography } from '@/theme/typography';

/**
 * The position counts from zero and may run past the end: with two steps and a position of 2, the
 * spoken value stays at 2 of 2 with the last label.
 */
interface Props {
  /** In the order in which they are taken. */
  steps: string[];
  /** The position of the step on show. */
  active: number;
}

const done = '#10a310';

/** How far the host has come: a numbered circle for each step, joined by lines. */
export const CompletionBar = ({ steps, active }: Props) => (
  <View
    role="progressbar"
    aria-label={steps[Math.min(active, steps.length - 1)]}
    aria-valuemin={1}
    aria-valuemax={steps.length}
    aria-valuenow={Math.min(active + 1, steps.length)}
    style={styles.bar}
  >
    <View style={styles.row}>
      {steps.map((step, index) => {
        // A line belongs to the circle after it. With active 1 of three steps, circles 1 and 2 are
        // green, the line between them is full (0 < 1) and the one to circle 3 is half full (1 ===
        // 1).
        const isReached = index <= active;
        return (
          <Fragment key={step}>
            {index > 0 && <Line filled={index - 1 < active ? 1 : index - 1 === active ? 0.5 : 0} />}
            <View style={[styles.circle, isReached && styles.reached]}>
              <Text style={[typography.overlineDefault, isReached && styles.reachedNumber]}>
                {index + 1}
              </Text>
            </View>
          </Fragment>
        );
      })}
    </View>
    <View style={[styles.row, styles.labels]}>
      {steps.map((step) => (
        <Text key={step} style={[typography.captionDefault, styles.label]}>
          {step}
        </Text>
      ))}
    </View>
  </View>
);

const Line = ({ filled }: { filled: number }) => (
  <View style={styles.line}>
    <View style={[styles.lineDone, { width: `${filled * 100}%` }]} />
  </View>
);

const styles = StyleSheet.create({
  bar: { paddingHorizontal: 20, paddingVertical: 12 },
  row: { flexDirection: 'row', alignItems: 'center' },
  circle: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#f5f5f5',
  },
  reached: { backgroundColor: done },
  reachedNumber: { color: '#ffffff' },
  line: { flex: 1, height: 1, backgroundColor: '#c8c8c8' },
  lineDone: { height: 1, backgroundColor: done },
  labels: { justifyContent: 'space-between', alignItems: 'flex-start', marginTop: 4, gap: 8 },
  label: { flexShrink: 1 },
});
