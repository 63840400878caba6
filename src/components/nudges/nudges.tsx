import { useEffect, useEffectEvent, useState } from 'react';

import { HomeActionCards } from '@/components/action-cards/home-action-cards';
import { track, type EventProperties } from '@/core/analytics/analytics';
import type { NudgePayload } from '@/core/home/card-types';
import { callNudgeApi } from '@/core/home/nudges-api';
import { handleNavigationChange } from '@/navigation/routes/page-codes';
import { useAppNavigation } from '@/navigation/routes/use-app-navigation';

import { NudgeLabels } from './nudge-labels';
import { NudgePopup } from './nudge-popup';

interface Props {
  nudgesData?: NudgePayload;
  /** Which of the nudges are drawn. */
  returnType: 'actionCards' | 'labels' | 'popup';
  /** The name of the screen in the events. */
  screenName: string;
  /** False while something else has the host's attention: the popup waits. */
  isTheirTurn?: boolean;
  /** The host has left the popup. */
  onPopupLeft?: () => void;
}

/** A server's short prompts: one kind of them for each place. */
export function Nudges({
  nudgesData,
  returnType,
  screenName,
  isTheirTurn = true,
  onPopupLeft,
}: Props) {
  const { navigate } = useAppNavigation();
  // of several popups only the first is ever shown
  const { actions = [], labels = [], popups: [popup] = [] } = nudgesData ?? {};
  const [left, setLeft] = useState<NudgePayload>();

  const report = (what: string, more?: EventProperties) =>
    track('link_clicked', { activity: `nudges_${returnType}_${what}`, screenName, ...more });
  const reportVisible = useEffectEvent(() => void report('visible'));
  const isDue = Boolean(popup) && isTheirTurn;
  useEffect(() => {
    if (isDue) reportVisible();
  }, [nudgesData, isDue]);

  /** Nothing on the screen waits for what the server says to it. */
  const tellServer = ({ url, method }: { url?: string; method?: string }) => {
    if (url) callNudgeApi(url, method, {}, popup?.metadata).catch(() => {});
  };
  const leave = () => {
    setLeft(nudgesData);
    onPopupLeft?.();
  };
  const press = () => {
    report('cta', { data: popup });
    leave();
    const { type, app_page, ...call } = popup?.cta ?? {};
    if (type === 'deep_link' && app_page) {
      handleNavigationChange(navigate, app_page, popup?.metadata);
    }
    if (type === 'api_call') tellServer(call);
  };
  const close = () => {
    report('close');
    leave();
    if (popup?.close?.type === 'api_call') tellServer(popup.close);
  };

  if (returnType === 'labels') return <NudgeLabels labels={labels} />;
  if (returnType === 'actionCards') {
    return actions.length ? (
      <HomeActionCards
        data={{ action_cards: actions }}
        handleItemPress={(card) => {
          report('click', { data: card });
          handleNavigationChange(navigate, card.app_page, card.metadata);
        }}
      />
    ) : null;
  }
  return popup ? (
    <NudgePopup
      popup={popup}
      isVisible={isDue && left !== nudgesData}
      onPress={press}
      onClose={close}
    />
  ) : null;
}
