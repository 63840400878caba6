/*
 * Shows the benefits as a wrapping grid of cards and, when the section allows pressing them, the
 * details of one in a modal. A single state value holds those details: pressing a card fills it,
 * closing the modal empties it, and the modal is visible exactly while it is filled. Both steps
 * are also reported as events.
 */
import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { ActionModal } from '@/components/action-modal/action-modal';
import { Card } from '@/components/card/card';
import type { Benefit, SectionOf } from '@/core/onboarding/landing';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

import { SectionTitle } from './section-title';
import { useLandingEvents } from './use-landing-events';

export function BenefitsSection({ section }: { section: SectionOf<'benefits'> }) {
  const { title, are_cards_clickable, cards } = section;
  const [shown, setShown] = useState<Benefit['popup_data']>();
  const { report } = useLandingEvents();

  // The title is renamed because the section's own title is already in scope. A card without
  // popup_data is still reported, but the modal stays closed, since visibility follows from the
  // stored value. Without a sub_title, a card called "Earn" is reported as "Earn " with the space
  // kept.
  const open = ({ title: name, sub_title, popup_data }: Benefit) => {
    report('benefits_of_velmora', { metadata1: `${name} ${sub_title ?? ''}` });
    setShown(popup_data);
  };

  return (
    <View style={styles.section}>
      <SectionTitle>{title}</SectionTitle>
      <View style={styles.cards}>
        {cards.map((card) => (
          <Card
            key={card.title}
            onPress={are_cards_clickable ? () => open(card) : undefined}
            style={styles.card}
          >
            <Image source={{ uri: card.image_url }} style={styles.picture} />
            <View style={styles.texts}>
              <Text style={typography.title1Default}>{card.title}</Text>
              <Text style={typography.body2Secondary}>{card.sub_title}</Text>
            </View>
          </Card>
        ))}
      </View>

      <ActionModal
        isModalVisible={Boolean(shown)}
        closeModal={() => {
          // Clearing the value is what closes the modal; no separate flag has to be kept in step.
          report('benefits_of_velmora_close');
          setShown(undefined);
        }}
        popup_height={290}
        title={shown?.heading}
      >
        {shown?.data_points.map(({ icon_url, lable, sub_lable }) => (
          <View key={lable} style={styles.point}>
            <Image source={{ uri: icon_url }} style={styles.icon} />
            <View style={styles.texts}>
              <Text style={typography.title1Default}>{lable}</Text>
              <Text style={typography.body2Secondary}>{sub_lable}</Text>
            </View>
          </View>
        ))}
      </ActionModal>
    </View>
  );
}

/**
 * A basis of 40% lets two cards share a row, as a third would need 120%. Growing then fills the
 * rest, so an odd last card takes a whole row.
 */
const styles = StyleSheet.create({
  section: { marginHorizontal: 16, marginBottom: 32 },
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  card: {
    flexGrow: 1,
    flexBasis: '40%',
    overflow: 'hidden',
  },
  picture: {
    width: '100%',
    aspectRatio: 1.5,
    backgroundColor: theme['color-background-section'],
  },
  texts: { flexShrink: 1, padding: 12 },
  point: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 34, height: 34 },
});
