/*
 * Shows a sheet with the server's prompt before a listing is created, and passes the host's choice
 * back through callbacks. The prompt comes in two forms: a revised card with a heading and bullet
 * points, or a plain list of cards under the sheet's title. The buttons below depend on the prompt
 * and on what the caller allows, and their meaning can swap between the forms.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { ActionModal } from '@/components/action-modal/action-modal';
import { Button } from '@/components/base/button';
import type { ListingCreationPrompt } from '@/core/listings/types';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

interface Props {
  isVisible: boolean;
  /**
   * May be missing even while the sheet is visible; the sheet then has no content and no buttons.
   */
  data?: ListingCreationPrompt;
  onClose: () => void;
  handleActionClick: () => void;
  handleSkipActionClick: () => void;
  /** Offers another car in the place of what the server asks for. */
  canIgnore?: boolean;
  /**
   * Used only by the pair of buttons that canIgnore brings; left out, a press on that button does
   * nothing.
   */
  changeCar?: () => void;
}

/** What the host should do before a car is shared. It calls back and opens nothing by itself. */
export function BeforeCreateListingPopup({ isVisible, data, onClose, ...actions }: Props) {
  // An empty title also falls back to the button's label, which a check for null alone would not
  // do.
  const heading = data?.title || data?.button_label;
  // A second button label makes the sheet taller, 390 instead of 310. A revised card brings its
  // own heading, so the sheet's title is left out and only its label carries the card's title.
  return (
    <ActionModal
      isModalVisible={isVisible}
      closeModal={onClose}
      popup_height={data?.button_label_2 ? 390 : 310}
      title={data?.revised_card ? undefined : heading}
      titleStyle={typography.title1TintedError}
      label={data?.revised_card?.title ?? heading}
      modalStyle={styles.sheet}
    >
      {data && (
        <View style={styles.content}>
          {data.revised_card ? (
            <RevisedCard {...data.revised_card} />
          ) : (
            data.cards.map(({ icon, title, text }, index) => (
              <View key={index} style={styles.row}>
                {icon ? (
                  <Image source={{ uri: icon }} style={styles.icon} resizeMode="contain" />
                ) : null}
                <View style={styles.texts}>
                  <Text style={typography.body2Default}>{title}</Text>
                  {text ? <Text style={typography.captionSecondary}>{text}</Text> : null}
                </View>
              </View>
            ))
          )}
          <Buttons data={data} {...actions} />
        </View>
      )}
    </ActionModal>
  );
}

const RevisedCard = ({ icon, title, text }: NonNullable<ListingCreationPrompt['revised_card']>) => (
  <View style={styles.revised}>
    {icon ? <Image source={{ uri: icon }} style={styles.revisedIcon} resizeMode="contain" /> : null}
    <View style={styles.texts}>
      <Text role="heading" style={[typography.body2Default, styles.medium]}>
        {title}
      </Text>
      {text.map(({ normal_text, highlight_text }, index) => (
        <View key={index} style={styles.bullet}>
          <Text style={typography.body2Secondary}>•</Text>
          <Text style={[typography.body2Secondary, styles.texts]}>
            {normal_text}
            <Text style={styles.bold}>{highlight_text}</Text>
          </Text>
        </View>
      ))}
    </View>
  </View>
);

/**
 * The data is required here, since the popup draws the buttons only once there is a prompt.
 */
type ButtonsProps = Omit<Props, 'isVisible' | 'data' | 'onClose'> & { data: ListingCreationPrompt };

function Buttons({
  data: { button_label, button_label_2, skippable, revised_card },
  handleActionClick,
  handleSkipActionClick,
  canIgnore = false,
  changeCar = () => {},
}: ButtonsProps) {
  const primary = (onPress: () => void, style?: object) => (
    <Button title={button_label} onPress={onPress} look="primary" style={style} />
  );
  // The smaller text is chosen by comparing the style object itself, so a copy of that style or an
  // array around it would get the usual size.
  const secondary = (title: string, onPress: () => void, style?: object) => (
    <Button
      title={title}
      onPress={onPress}
      look="secondary"
      style={style}
      textStyle={style === styles.third && styles.small}
    />
  );
  // Looked at first, so a prompt that can be skipped shows this pair even when canIgnore is set. A
  // revised card never gets here.
  if (skippable && !revised_card) {
    return (
      <View style={styles.pair}>
        {secondary('SKIP ANYWAY', handleSkipActionClick, styles.half)}
        {primary(handleActionClick, styles.half)}
      </View>
    );
  }
  // Offers no skip at all: the host either changes the car or does what is asked.
  if (canIgnore) {
    return (
      <View style={styles.pair}>
        {secondary(translate('listing-confirmation', 'change-car'), changeCar, styles.third)}
        {primary(handleActionClick, styles.twoThirds)}
      </View>
    );
  }
  // which button skips depends on how the server words the prompt
  const mainSkips = Boolean(revised_card) !== Boolean(button_label_2);
  // The main button skips when exactly one of the two is there, a revised card or a second label.
  // With both, the main button acts and the second skips; with neither, the main button acts and
  // stands alone.
  return (
    <View style={styles.stack}>
      {primary(mainSkips ? handleSkipActionClick : handleActionClick)}
      {button_label_2
        ? secondary(button_label_2, mainSkips ? handleActionClick : handleSkipActionClick)
        : null}
    </View>
  );
}

/**
 * The content grows to fill the sheet, and the automatic top margin then pushes the buttons to its
 * bottom. In the pair for changing the car, flex 1 and 2 give the main button about twice the
 * width.
 */
const styles = StyleSheet.create({
  sheet: { borderTopWidth: 4, borderTopColor: theme['color-text-error'] },
  content: { flexGrow: 1, gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 32, height: 32 },
  texts: { flex: 1 },
  revised: { flexDirection: 'row', gap: 16 },
  revisedIcon: { width: 64, height: 64 },
  medium: { fontWeight: '500', marginBottom: 8 },
  bullet: { flexDirection: 'row', gap: 8, marginBottom: 4 },
  bold: { fontWeight: 'bold' },
  small: { fontSize: 14 },
  pair: { flexDirection: 'row', gap: 12, marginTop: 'auto' },
  half: { flex: 1, marginHorizontal: 0 },
  third: { flex: 1, marginHorizontal: 0, paddingHorizontal: 4 },
  twoThirds: { flex: 2, marginHorizontal: 0 },
  stack: { gap: 12, marginTop: 'auto' },
});
