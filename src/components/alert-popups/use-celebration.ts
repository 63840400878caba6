import { useEffect, useEffectEvent, useState } from 'react';

import type { HomeAlertPopup } from '@/core/home/alert-types';

/** What celebrates: a popup of the dashboard, or a new listing. */
export type Celebration = Pick<HomeAlertPopup, 'main_text' | 'sub_text' | 'duration'> & {
  popup_name?: string;
  show_close_button?: boolean;
};

/** A celebration ends by itself after its seconds, or when the host ends it; it ends once. */
export function useCelebration(
  { popup_name, sub_text, duration = 5 }: Celebration,
  onEnd: () => void,
) {
  const which = `${popup_name} ${sub_text}`;
  const [ended, setEnded] = useState<string>();
  const isOn = ended !== which;

  const end = () => {
    if (!isOn) return;
    setEnded(which);
    onEnd();
  };
  const endByItself = useEffectEvent(end);
  useEffect(() => {
    if (!isOn) return;
    const timer = setTimeout(() => endByItself(), duration * 1000);
    return () => clearTimeout(timer);
  }, [which, isOn, duration]);

  return { isOn, end };
}
