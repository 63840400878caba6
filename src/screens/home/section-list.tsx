import { type ComponentType, useDeferredValue, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';

import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/store';

import { keepHeight, lastHeight } from './section-heights';

export interface PageSection {
  /** Whether its data is on the way. */
  isLoading: (state: RootState) => boolean;
  /** Whether the data gives it something to draw. */
  hasContent: (state: RootState) => boolean;
  Content: ComponentType;
  /** Stands in while the data is on the way. Without one the old content stays. */
  Placeholder?: ComponentType;
  /** The placeholder fills the room of earlier content: nobody knows how much the first one needs. */
  needsRoom?: boolean;
  /** Reaches from edge to edge, without a gap above. */
  isBand?: boolean;
}

type Status = 'loading' | 'refreshing' | 'empty' | 'content';

const statusOf =
  ({ isLoading, hasContent, Placeholder }: PageSection) =>
  (state: RootState): Status => {
    const has = hasContent(state);
    if (!isLoading(state)) return has ? 'content' : 'empty';
    if (!has) return 'loading';
    return Placeholder ? 'refreshing' : 'content';
  };

/**
 * The sections of a page, of which each loads by itself. Nothing that can be read is ever pushed down
 * at the first load: a section waits until those above it have their content, their placeholder or
 * nothing to show.
 */
export function SectionList({ sections }: { sections: readonly PageSection[] }) {
  const statuses = useAppSelector(
    (state) => sections.map((section) => statusOf(section)(state)),
    shallowEqual,
  );
  const [answered, setAnswered] = useState<readonly PageSection[]>([]);
  const news = sections.filter(
    (section, index) => statuses[index] !== 'loading' && !answered.includes(section),
  );
  if (news.length) setAnswered([...answered, ...news]);

  const firstOpen = sections.findIndex((section, index) => {
    const hasPlace = section.Placeholder && !section.needsRoom;
    return statuses[index] === 'loading' && !hasPlace && !answered.includes(section);
  });
  return sections.map((section, index) => {
    const waits = firstOpen >= 0 && index > firstOpen;
    const status = waits ? 'loading' : statuses[index];
    return <Slot key={index} place={index} section={section} status={status} />;
  });
}

/** How many sections a host sees at once, more or less. */
const AT_THE_TOP = 2;

/** How long old content may stay, in milliseconds: an answer that comes sooner makes nothing flicker. */
const SOON = 300;

/** Whether something has lasted longer than that. */
function useIsLate(isOn: boolean) {
  const [isLate, setLate] = useState(false);
  if (!isOn && isLate) setLate(false);
  useEffect(() => {
    if (!isOn) return;
    const timer = setTimeout(() => setLate(true), SOON);
    return () => clearTimeout(timer);
  }, [isOn]);
  return isLate;
}

interface SlotProps {
  section: PageSection;
  place: number;
  status: Status;
}

/** A section's place on the page, which stays as high as it was while the content is replaced. */
function Slot({ section: { Content, Placeholder, ...section }, place, ...props }: SlotProps) {
  // of answers that come together, the top ones are on the screen before the others are drawn
  const afterTop = useDeferredValue(props.status);
  const status = place < AT_THE_TOP ? props.status : afterTop;
  const isLate = useIsLate(status === 'refreshing');
  const isLoading = status === 'loading' || (status === 'refreshing' && isLate);
  const height = isLoading ? lastHeight(place) : undefined;
  const StandIn = section.needsRoom && !height ? undefined : Placeholder;
  const Shown = isLoading ? StandIn : status !== 'empty' && Content;
  return (
    <View
      style={height !== undefined && [styles.kept, { height }]}
      onLayout={({ nativeEvent }) => !isLoading && keepHeight(place, nativeEvent.layout.height)}
    >
      {Shown ? (
        <View style={[styles.section, section.isBand && styles.band]}>
          <Shown />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  kept: { overflow: 'hidden' },
  section: { flexGrow: 1, flexShrink: 1, paddingTop: 24 },
  band: { paddingTop: 0 },
});
