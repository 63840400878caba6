/*
 * Draws the bar with the logo, the two choices and the login button. The place selects both the
 * look and the names under which clicks are reported. The city's name and the opening of the sheet
 * come from the frame around it, the language from the store. Presses go to the handlers of
 * useHeaderLinks, so the bar itself neither navigates nor reports.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Button } from '@/components/base/button';
import { TenantAssets } from '@/components/pictures/tenant-assets';
import { getLangCodeFromLocale } from '@/core/locale/language';
import { useAppSelector } from '@/core/store/hooks';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

import { useOnboardingFrame } from './onboarding-frame';
import { type HeaderPlace, useHeaderLinks } from './use-header-links';

/**
 * The keys have to match HeaderPlace: a place added there needs its look here, or the lookup by
 * place no longer passes the type check.
 */
const looks = {
  landing: {
    Logo: TenantAssets.IconLogoVelmoraHostPrimary,
    Chevron: TenantAssets.ChevronDown,
    text: typography.button2Default,
    background: theme['color-background-white'],
  },
  /** Over the questionnaire's picture. */
  questionnaire: {
    Logo: TenantAssets.IconLogoVelmoraHostWhite,
    Chevron: TenantAssets.ChevronDownWhite,
    text: typography.button2Inverse,
    background: 'transparent',
  },
};

const LONGEST_NAME = 10;
/**
 * A name of exactly ten characters stays whole. "Bangalore" has nine and is untouched, while
 * "Thiruvananthapuram" becomes "Thiruvanan...".
 */
const shorten = (name: string) =>
  name.length > LONGEST_NAME ? `${name.slice(0, LONGEST_NAME)}...` : name;

interface Props {
  /**
   * Null or undefined brings the logo back.
   */
  place: HeaderPlace;
  /** Takes the logo's place. */
  left?: ReactNode;
}

/** Language, city and the way to sign in, above the pages for visitors. */
export function OnboardingHeader({ place, left }: Props) {
  // Logo and Chevron are components held as values; their capitals let JSX treat them as such.
  const { Logo, Chevron, text, background } = looks[place];
  const { cityName } = useOnboardingFrame();
  const language = useAppSelector(({ Locale }) => getLangCodeFromLocale(Locale.locale));
  const { chooseLanguage, chooseCity, login } = useHeaderLinks(place);

  // Both choices look alike. As long as nothing is chosen, such as before a city is known, the
  // label stands in for the value, and the accessible name is then the label alone.
  const choice = (label: string, chosen: string, onPress: () => void) => (
    <Button
      accessibilityLabel={chosen ? `${label}: ${chosen}` : label}
      onPress={onPress}
      style={styles.choice}
      borderless
    >
      <Text style={[text, styles.chosen]}>{chosen || label}</Text>
      <Chevron width={16} height={16} />
    </Button>
  );

  // The empty flexible view takes up the spare width and so pushes the choices and the login
  // button to the far end.
  return (
    <View style={[styles.header, { backgroundColor: background }]}>
      {left ?? <Logo width={33} height={33} resizeMode="contain" />}
      <View style={styles.space} />
      {choice(translate('drawer', 'language'), language.toUpperCase(), chooseLanguage)}
      {choice(translate('own', 'city'), shorten(cityName), chooseCity)}
      <Button
        title={translate('login', 'login')}
        onPress={login}
        textStyle={[typography.button2Inverse, styles.loginText]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    paddingHorizontal: 16,
  },
  space: { flex: 1 },
  /** In a narrow window with large letters the texts wrap. */
  choice: { flexShrink: 1, columnGap: 2, paddingHorizontal: 4 },
  chosen: { flexShrink: 1 },
  loginText: {
    textTransform: 'uppercase',
    paddingVertical: 8,
    paddingHorizontal: 10,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: theme['color-background-primary'],
  },
});
