/*
 * Draws the questionnaire as a cover picture with a welcome above a white panel with the current
 * question and its cards. useQuestionnaire supplies the fetched questions, the page to show and
 * the handlers. A pressed card goes back to it through answer, and the page it then returns
 * replaces the one on show. The panel's content sits in a ResourceView, which gets the status of
 * the fetch and a way to retry it.
 */
import {
  Image,
  Pressable,
  ScrollView,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
} from 'react-native';

import { pictures } from '@/assets/pictures';
import { BackButton } from '@/components/header/back-button';
import { picture } from '@/components/pictures/picture';
import { ResourceView } from '@/components/resource-view/resource-view';
import { useInsets } from '@/components/screen/use-insets';
import type { QuestionnaireCard } from '@/core/onboarding/questionnaire';
import { useAppSelector } from '@/core/store/hooks';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

import { OnboardingHeader } from '../frame/onboarding-header';

import { useQuestionnaire } from './use-questionnaire';

const Chevron = picture('chevronRight', 24);

/** Two questions to a visitor, each on a page of its own. */
export function QuestionnaireScreen() {
  const { questions, page, answer, goBack } = useQuestionnaire();
  // Lower case, to match the names compared below. Without a country neither matches, so the
  // general heading appears and the line about the community does not.
  const country = useAppSelector(({ UserLocale }) =>
    UserLocale.userSelectedLocale.APP_COUNTRY?.toLowerCase(),
  );
  const { top, bottom } = useInsets();
  const { height } = useWindowDimensions();
  // Below 700 the heading takes the smaller type and 4 of space above it. At 700 it takes the
  // larger type and 7% of the height, about 49.
  const isLow = height < 700;
  // The cover takes at least half the window and grows if its text needs more; the panel fills
  // what is left. The back button exists only while the hook returns goBack.
  return (
    <View style={styles.screen}>
      <View style={[styles.cover, { minHeight: height / 2, paddingTop: top }]}>
        <Image source={pictures.onboardingCover} style={styles.picture} />
        <OnboardingHeader
          place="questionnaire"
          left={goBack && <BackButton color={theme['color-icon-inverse']} onPress={goBack} />}
        />
        <View style={[styles.welcome, { paddingTop: isLow ? 4 : height * 0.07 }]}>
          {country === 'india' && (
            <Text style={[typography.subheadInverse, styles.centred]}>
              {translate('onboarding', 'join-our-community')}
            </Text>
          )}
          <Text
            role="heading"
            style={[typography[isLow ? 'h5Inverse' : 'h4Inverse'], styles.centred]}
          >
            {translate(
              'onboarding',
              country === 'egypt' ? 'largest-car-share-egypt' : 'largest-car-share',
            )}
          </Text>
        </View>
      </View>
      <View style={[styles.panel, { paddingBottom: bottom }]}>
        <ResourceView
          status={questions.status}
          hasData={Boolean(questions.data)}
          onRetry={questions.reload}
        >
          <ScrollView contentContainerStyle={styles.page}>
            <Text role="heading" style={[typography.h6Default, styles.question]}>
              {page?.title}
            </Text>
            {page?.cards.map((card, index) => (
              <Answer
                key={card.title}
                {...card}
                isLast={index === page.cards.length - 1}
                onPress={() => answer(card)}
              />
            ))}
          </ScrollView>
        </ResourceView>
      </View>
    </View>
  );
}

/**
 * The card's fields are spread into the row, which draws title, subtitle and icon. The card's
 * value is not read here: the parent's onPress closes over the whole card.
 */
interface AnswerProps extends QuestionnaireCard {
  /**
   * Leaves out the dividing line: of three cards, those at index 0 and 1 have one and that at
   * index 2 has none.
   */
  isLast: boolean;
  onPress: () => void;
}

const Answer = ({ title, subtitle, icon, isLast, onPress }: AnswerProps) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={({ pressed }) => [styles.answer, !isLast && styles.divided, pressed && styles.pressed]}
  >
    <Image source={{ uri: icon }} style={styles.icon} />
    <View style={styles.texts}>
      <Text style={typography.title1Default}>{title}</Text>
      {subtitle && <Text style={typography.body2Secondary}>{subtitle}</Text>}
    </View>
    <Chevron />
  </Pressable>
);

/**
 * Shared by cover and panel. The panel moves up by 20 so that the picture shows behind its round
 * corners, and the cover pads its foot by the same 20 so that the panel doesn't run over the
 * welcome.
 */
const RADIUS = 20;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme['color-background-white'] },
  cover: { paddingBottom: RADIUS },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  /** In the sky, between the moon and the car. */
  welcome: { rowGap: 4, paddingBottom: 24, paddingHorizontal: 16 },
  centred: { textAlign: 'center' },
  panel: {
    flex: 1,
    marginTop: -RADIUS,
    borderTopStartRadius: RADIUS,
    borderTopEndRadius: RADIUS,
    backgroundColor: theme['color-background-white'],
  },
  page: { alignSelf: 'center', width: '100%', maxWidth: 560, padding: 20 },
  question: { marginBottom: 8 },
  answer: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 16,
    minHeight: 72,
    paddingVertical: 12,
  },
  divided: { borderBottomWidth: 1, borderColor: theme['color-border'] },
  pressed: { opacity: 0.6 },
  icon: { width: 32, height: 32 },
  texts: { flex: 1 },
});
