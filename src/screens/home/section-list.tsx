import { type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';

import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/store';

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

type Status = 'loading' | 'empty' | 'content';

const statusOf =
  ({ isLoading, hasContent, Placeholder }: PageSection) =>
  (state: RootState): Status => {
    const has = hasContent(state);
    if (isLoading(state) && (Placeholder || !has)) return 'loading';
    return has ? 'content' : 'empty';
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
    const keepsPlace = section.Placeholder && !section.needsRoom;
    return statuses[index] === 'loading' && !keepsPlace && !answered.includes(section);
  });
  return sections.map((section, index) => {
    const waits = firstOpen >= 0 && index > firstOpen;
    return <Slot key={index} section={section} status={waits ? 'loading' : statuses[index]} />;
  });
}

/** A section's place on the page, which stays as high as it was while the content is replaced. */
function Slot({ section, status }: { section: PageSection; status: Status }) {
  const { Content, Placeholder, needsRoom, isBand } = section;
  const [height, setHeight] = useState<number>();
  const isLoading = status === 'loading';
  const Shown = isLoading ? (!needsRoom || height) && Placeholder : status === 'content' && Content;
  return (
    <View
      style={isLoading && height !== undefined && [styles.kept, { height }]}
      onLayout={({ nativeEvent }) => !isLoading && setHeight(nativeEvent.layout.height)}
    >
      {Shown ? (
        <View style={!isBand && styles.section}>
          <Shown />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  kept: { overflow: 'hidden' },
  section: { paddingTop: 24 },
});
