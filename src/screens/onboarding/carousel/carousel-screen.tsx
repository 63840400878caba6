/*
 * Draws the carousel from what useCarousel returns: a bar with login and questions, the slides
 * with a dot for each, and an invitation to add a car. The fetched answer supplies the slides and
 * some of the texts; where a text is absent, the translated one stands in. The index that SlideRow
 * reports goes to bringToFront, comes back as front and widens one dot, so the row and the dots
 * don't know of each other.
 */
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { Button } from '@/components/base/button';
import { picture } from '@/components/pictures/picture';
import { ResourceView } from '@/components/resource-view/resource-view';
import { ScreenWrapper } from '@/components/screen/screen-wrapper';
import { useColumnWidth } from '@/components/screen/use-column-width';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

import { FaqButton } from '../faq-button';
import { pageKinds } from '../page-kinds';

import { LanguageBar } from './language-bar';
import { Slide } from './slide';
import { SlideRow } from './slide-row';
import { useCarousel } from './use-carousel';

/**
 * Made once for the module, so that the component type stays the same between renders and React
 * doesn't mount the picture anew.
 */
const Visitor = picture('onboardingUser', 24);

/** What visitors see who come from a link instead of the landing page. */
export function CarouselScreen() {
  const { place, slides, front, bringToFront, login, openFaq, addCar } = useCarousel();
  const { height } = useWindowDimensions();
  // Leaves 100 of the column to the neighbours: SlideRow puts half of what a slide doesn't use on
  // either side, so a column of 400 gives slides of 300 with 50 to the left and right.
  const slideWidth = useColumnWidth() - 100;
  // Before the first answer data is undefined, and the defaults give an empty list and no texts:
  // there are no dots then, while the login bar and the invitation already show translated words.
  const { slides: items = [], meta_data: texts } = slides.data ?? {};
  // Keeps the order of items. Each slide gets the whole list, to hand on to the page that it
  // opens.
  const screensOrder = items.map(({ sub_type }) => sub_type);
  return (
    <ScreenWrapper>
      <ScrollView>
        <View style={styles.bar}>
          <Visitor />
          <Text style={[typography.body2Default, styles.question]}>
            {texts?.login_prefix_text ?? translate('onboarding', 'already-have-account')}
          </Text>
          <Button
            title={translate('login', 'login')}
            onPress={login}
            textStyle={[typography.button2Default, styles.link]}
          />
          <View style={styles.faq}>
            <FaqButton onPress={openFaq} />
          </View>
        </View>

        {slides.data ? (
          <SlideRow slideWidth={slideWidth} onFront={bringToFront}>
            {items.map((item, index) => (
              <Slide key={index} {...{ item, place, screensOrder }} />
            ))}
          </SlideRow>
        ) : (
          <View style={{ height: height * 0.6 }}>
            <ResourceView status={slides.status} hasData={false} onRetry={slides.reload}>
              {null}
            </ResourceView>
          </View>
        )}
        <View style={styles.dots}>
          {items.map((item, index) => (
            <View key={index} style={[styles.dot, index === front && styles.front]} />
          ))}
        </View>

        <View style={styles.foot}>
          <Text style={[typography.body2Default, styles.invitation]}>
            {texts?.add_car_text ?? translate('onboarding', 'add-your-car-with-3-steps')}
          </Text>
          <Button
            title={texts?.add_car_button_cta ?? translate('onboarding', 'add-car')}
            onPress={addCar}
            look="primary"
            style={styles.addCar}
          />
        </View>
        <LanguageBar />
      </ScrollView>
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
  question: { marginStart: 8 },
  link: { textDecorationLine: 'underline', paddingHorizontal: 6 },
  /** At the end, also on a line of its own. */
  faq: { marginStart: 'auto' },
  dots: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 8,
    height: 40,
  },
  dot: {
    width: 5,
    height: 5,
    borderRadius: 4,
    opacity: 0.4,
    backgroundColor: theme['color-background-base'],
  },
  front: { width: 17, height: 8, opacity: 1 },
  foot: { paddingHorizontal: 16 },
  invitation: { textAlign: 'center', marginBottom: 12 },
  addCar: { backgroundColor: pageKinds.welcome.color },
});
