import { NavigationContext } from '@react-navigation/native';
import { type RefObject, useContext, useEffect, useEffectEvent, useState } from 'react';
import { useWindowDimensions, type View } from 'react-native';

const LOOK_EVERY = 500;

/**
 * Whether a part of a page can be seen: it is neither scrolled away nor under another screen. Only a
 * look from time to time can tell, so it is taken only while somebody wants to know.
 */
export function useIsOnScreen(ref: RefObject<View | null>, isWanted: boolean): boolean {
  const navigation = useContext(NavigationContext);
  const window = useWindowDimensions();
  const [isSeen, setSeen] = useState(false);

  const look = useEffectEvent(() => {
    ref.current?.measureInWindow((_x, y, _width, height) => {
      const middle = y + height / 2;
      setSeen(middle > 0 && middle < window.height && navigation?.isFocused() !== false);
    });
  });
  useEffect(() => {
    if (!isWanted) return;
    look();
    const looking = setInterval(look, LOOK_EVERY);
    return () => clearInterval(looking);
  }, [isWanted]);
  return isWanted && isSeen;
}
