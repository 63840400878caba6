import { useIsFocused } from '@react-navigation/native';

import { SupportNumberPopup } from '@/components/support-number/support-number-popup';
import type { HomeAlertPopup } from '@/core/home/alert-types';
import { alertPopup } from '@/core/home/selectors';
import { useAppSelector } from '@/core/store/hooks';

import { popups, staying } from './popups';
import { usePopupActions } from './use-popup-actions';
import { useTurns } from './use-turns';

interface Props {
  /** False while something else has the host's attention: the popups wait. */
  isTheirTurn: boolean;
  /** Of several home screens one offers the number. */
  isMainHome: boolean;
}

/** Without a popup it is the offer of a number for guests. */
interface Turn {
  key: string;
  popup?: HomeAlertPopup;
}

/** The server's popups, one after the other; the offer of a number for guests goes before them. */
export function HomepageAlerts({ isTheirTurn, isMainHome }: Props) {
  const isFocused = useIsFocused();
  const popup = useAppSelector(alertPopup);
  const asksForNumber = useAppSelector(({ Home }) => Home.showSupportNumberPopup);

  const next = (): Turn | undefined => {
    if (!isTheirTurn) return undefined;
    if (asksForNumber) return isMainHome ? { key: 'support-number' } : undefined;
    return popup && (isFocused || staying.includes(popup.popup_name))
      ? { key: popup.key, popup }
      : undefined;
  };
  // other screens ask for the number too, and it is offered over them
  const { shown, isLeaving } = useTurns(next(), isFocused || asksForNumber);

  if (!shown) return null;
  const { key, popup: current } = shown;
  if (!current) return <SupportNumberPopup isVisible={!isLeaving} />;
  return <Popup key={key} popup={current} isVisible={!isLeaving} />;
}

function Popup({ popup, isVisible }: { popup: HomeAlertPopup; isVisible: boolean }) {
  const actions = usePopupActions(popup);
  const Component = popups[popup.popup_name];
  return <Component data={popup} isVisible={isVisible} {...actions} />;
}
