/*
 * Shows a sheet in which the host confirms something worded by the server. The alert's type picks
 * the colours and decides how `pointsOf` builds the list, and an optional consent holds back the
 * main button until it is ticked. The tick is the one piece of state kept here: visibility belongs
 * to the caller, who must hide the sheet in `onConfirm` and `onClose`.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { ActionModal } from '@/components/action-modal/action-modal';
import { Button } from '@/components/base/button';
import { CheckboxMark } from '@/components/selection/checkbox';
import { useAppNavigation } from '@/navigation/routes/use-app-navigation';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

/** What the server wants a host to confirm. */
export interface SheetAlert {
  /**
   * Any string is accepted; one that is not a key of `looks`, or none at all, gets the error look.
   */
  sub_type?: string;
  main_text: string;
  sub_text?: string;
  description?: string[];
  /** The caller's wording of the first point, for the type "primary" alone. */
  descriptionFirstPoint?: string;
  /** Must be ticked before the main button confirms. */
  checkbox_text?: string;
  cta: string;
  /** A second button, which leads to the listings. */
  new_cta?: string;
}

interface Props {
  alert: SheetAlert;
  isVisible?: boolean;
  onClose?: () => void;
  onConfirm: () => void;
  /**
   * Read on the first render alone; a later change of this prop doesn't move the tick.
   */
  initCheckboxState?: boolean;
  /**
   * Ignored for the type "primary" with a second button, where the height is fixed at 430.
   */
  popup_height?: number;
  /** Runs once with the screen that holds the sheet, shown or not. */
  onMountEvents?: () => void;
  onCheckboxClickCb?: (ticked: boolean) => void;
}

/**
 * Each entry is a pair of rule colour and heading style. `as const` keeps them as tuples, so the
 * two can be taken apart by position with their own types.
 */
const looks = {
  primary: [theme['color-background-primary'], typography.title1TintedPrimary],
  error: [theme['color-background-error'], typography.title1TintedError],
  warning: [theme['color-text-warning'], typography.title1TintedWarning],
} as const;

/**
 * `Object.hasOwn` looks at own keys alone, so a server value such as "toString" is not mistaken
 * for a look, as it would be with `in`.
 */
const isType = (type: string): type is keyof typeof looks => Object.hasOwn(looks, type);

/** A confirmation that the server words. Its caller hides it. */
export function BottomSheetAlert({
  alert,
  isVisible = false,
  onClose,
  onConfirm,
  initCheckboxState = true,
  popup_height = 430,
  onMountEvents,
  onCheckboxClickCb,
}: Props) {
  // Lives as long as the component, not as long as the sheet is open: a caller that only switches
  // `isVisible` finds the tick as the host left it.
  const [ticked, setTicked] = useState(initCheckboxState);
  const { navigate } = useAppNavigation();
  // An effect event sees the latest `onMountEvents` without being a dependency, so a new callback
  // on a later render doesn't cause another report.
  const reportMount = useEffectEvent(() => onMountEvents?.());
  useEffect(() => reportMount(), []);

  const { sub_type = '', main_text, sub_text, checkbox_text, cta, new_cta } = alert;
  const type = isType(sub_type) ? sub_type : 'error';
  const [colour, headingStyle] = looks[type];
  // Without a consent text there is nothing to tick, so the button works even if
  // `initCheckboxState` is false. The second button is not bound to this.
  const confirms = !checkbox_text || ticked;
  const onCheckboxPress = () => {
    // `ticked` keeps its old value until the next render, so `!ticked` is the new state both here
    // and in the callback below.
    setTicked(!ticked);
    onCheckboxClickCb?.(!ticked);
  };
  return (
    <ActionModal
      isModalVisible={isVisible}
      closeModal={onClose}
      modalStyle={styles.sheet}
      popup_height={type === 'primary' && new_cta ? 430 : popup_height}
      label={main_text}
    >
      <View style={[styles.rule, { backgroundColor: colour }]} />
      <View style={styles.content}>
        <Text role="heading" style={[headingStyle, styles.heading]}>
          {main_text}
        </Text>
        {Boolean(sub_text) && <Text style={typography.body2Default}>{sub_text}</Text>}
        <View style={styles.points}>
          {pointsOf(alert, type).map((point, index) => (
            <View key={index} style={styles.point}>
              <View style={styles.dot} />
              <Text style={[typography.body2Default, styles.text]}>{point}</Text>
            </View>
          ))}
        </View>
        {Boolean(checkbox_text) && (
          <Pressable
            role="checkbox"
            aria-checked={ticked}
            onPress={onCheckboxPress}
            style={styles.consent}
          >
            <CheckboxMark
              status={ticked}
              color={theme['color-background-titlebar']}
              uncheckedColor={theme['color-text-inactive']}
            />
            <Text style={[typography.body2Default, styles.text]}>{checkbox_text}</Text>
          </Pressable>
        )}
      </View>
      <View style={styles.buttons}>
        <Button
          title={cta}
          disabled={!confirms}
          onPress={onConfirm}
          look="primary"
          textStyle={typography[confirms ? 'button1Inverse' : 'button1Inactive']}
        />
        {Boolean(new_cta) && (
          <Button
            title={new_cta}
            onPress={() => navigate('ListingStack')}
            look="primary"
            textStyle={typography.button1Inverse}
          />
        )}
      </View>
    </ActionModal>
  );
}

/**
 * For "primary" the server's first point is always dropped: A, B, C with the wording X gives X, B,
 * C, and without a wording gives B, C. The filter removes empty points, so no bare dot is drawn.
 * Other types keep the server's list and ignore the wording.
 */
const pointsOf = (
  { description = [], descriptionFirstPoint = '' }: SheetAlert,
  type: keyof typeof looks,
) =>
  (type === 'primary' ? [descriptionFirstPoint, ...description.slice(1)] : description).filter(
    Boolean,
  );

/**
 * The automatic top margin of `buttons` takes up the free height and so pushes them to the bottom
 * of the sheet.
 */
const styles = StyleSheet.create({
  sheet: { padding: 0 },
  rule: { height: 4 },
  content: { padding: 16 },
  /** Beside the sheet's close control. */
  heading: { marginEnd: 36 },
  points: { marginTop: 12, gap: 4 },
  point: { flexDirection: 'row', gap: 8 },
  dot: {
    width: 8,
    height: 8,
    marginTop: 6,
    borderRadius: 4,
    backgroundColor: theme['color-background-titlebar'],
  },
  text: { flex: 1 },
  consent: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 44,
    marginTop: 20,
  },
  buttons: { gap: 14, marginTop: 'auto', padding: 20 },
});
