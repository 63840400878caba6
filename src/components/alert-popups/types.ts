import type { HomeAlertPopup, HostDenialSurveyAnswer } from '@/core/home/alert-types';

type Body = HostDenialSurveyAnswer | Record<string, never>;

/** What every popup is drawn with. */
export interface PopupProps {
  data: HomeAlertPopup;
  /** Turns false when it is left: the sheet then goes its way out. */
  isVisible: boolean;
  /** The server is being told that the popup was handled. */
  isBusy: boolean;
  /** Does what the popup's button is there for, and moves on to the next one. */
  handleActionClick: (body?: Body) => void;
  handleCloseClick: () => void;
  /** Tells the server, then closes. */
  handleAckAndCloseClick: (body?: Body) => void;
}
