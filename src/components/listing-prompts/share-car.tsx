/*
 * Draws a button that asks the server whether something should be done before a car is shared, and
 * then goes one of two ways. An answer with a prompt opens the popup, whose buttons lead to the
 * prompt's page or on to the dates; no prompt or a failed question leads straight to the dates.
 * Each outcome is reported to both analytics calls before the screen changes. A press during a
 * running check is dropped.
 */
import { useRef, useState } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { Button } from '@/components/base/button';
import { track, trackCT } from '@/core/analytics/analytics';
import { checkListingCreation } from '@/core/listings/listing-api';
import type { ListingCreationPrompt } from '@/core/listings/types';
import { useAppSelector } from '@/core/store/hooks';
import { handleNavigationChange } from '@/navigation/routes/page-codes';
import { useAppNavigation } from '@/navigation/routes/use-app-navigation';
import { typography } from '@/theme/typography';
import { translate } from '@/translations/translate';

import { BeforeCreateListingPopup } from './before-create-listing-popup';

interface Props {
  btnLabel?: string;
  /** Begins the names of the events. */
  page?: string;
  screenName?: string;
  /** Runs first, at every press. */
  doExtraWork?: () => void;
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** The way to a new listing. What the host should do before is asked of the server at every press. */
export function ShareCar({
  btnLabel,
  page = '',
  screenName = '',
  doExtraWork = () => {},
  buttonStyle,
  textStyle,
}: Props) {
  const { navigate } = useAppNavigation();
  const qelId = useAppSelector(({ App }) => App.qelId);
  // Kept apart from `isVisible`, so the popup still has its data after it is hidden.
  const [prompt, setPrompt] = useState<ListingCreationPrompt>();
  const [isVisible, setVisible] = useState(false);
  const [isChecking, setChecking] = useState(false);
  // read at once, before anything is drawn: a second press comes that soon
  const checking = useRef(false);

  // `activity` goes to `track` and `second` to `trackCT`; `more` is spread last and would win over
  // a key of the same name.
  function report(activity: string, second: string, more?: object) {
    track('link_clicked', { activity, screenName });
    trackCT('link_clicked', {
      'Event Screen': screenName,
      category_id: `${page}_create_listing`,
      activity: second,
      ...more,
    });
  }
  const chooseDates = () => navigate('DateTimeSelectionScreen', { btnAction: 'create_listing' });

  async function press() {
    if (checking.current) return;
    checking.current = true;
    setChecking(true);
    // Comes after the guard, so a press that is dropped doesn't run it.
    doExtraWork();
    try {
      const { action_prompt } = await checkListingCreation(qelId);
      if (action_prompt) {
        report(`${page}_check_listing_popup_show`, 'popup_visible');
        setPrompt(action_prompt);
        setVisible(true);
      } else {
        report('create_listing', 'no_popup');
        chooseDates();
      }
    } catch {
      report('check_listing_popup_error', 'popup_error');
      chooseDates();
    }
    // Neither branch returns early, so prompt, no prompt and a failed question all free the button
    // here.
    checking.current = false;
    setChecking(false);
  }
  // An empty `btnLabel` gets the translated title too, because of `||`.
  return (
    <>
      <Button
        title={btnLabel || translate('create-listing', 'share-car')}
        loading={isChecking}
        onPress={() => void press()}
        style={[{ justifyContent: 'center' }, buttonStyle]}
        textStyle={[typography.title2Inverse, { textTransform: 'uppercase' }, textStyle]}
      />
      <BeforeCreateListingPopup
        isVisible={isVisible}
        data={prompt}
        onClose={() => {
          report(`${page}_check_listing_popup_close`, 'popup_close');
          setVisible(false);
        }}
        handleActionClick={() => {
          const app_page = prompt?.app_page;
          setVisible(false);
          // A missing page leaves the end empty instead of writing "undefined"; page "homepage"
          // with app_page "39" gives homepage_check_listing_popup_action_39.
          report(`${page}_check_listing_popup_action_${app_page ?? ''}`, 'popup_click', {
            app_page,
          });
          handleNavigationChange(navigate, app_page);
        }}
        handleSkipActionClick={() => {
          setVisible(false);
          report(`${page}_check_listing_popup_skip_action`, 'popup_skip_click');
          chooseDates();
        }}
      />
    </>
  );
}
