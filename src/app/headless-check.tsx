import { type ComponentType, useEffect, useState } from 'react';

import { app } from '@/platform/app';

/**
 * The phone can start the app without a screen, for a push say. Nothing is drawn then, until the
 * host opens the app while it still runs.
 */
export function withHeadlessCheck(Component: ComponentType) {
  return function HeadlessCheck() {
    const [hasScreen, setHasScreen] = useState(() => !app.isHeadless());
    useEffect(
      () =>
        hasScreen
          ? undefined
          : app.onStateChange((state) => {
              if (state === 'active') setHasScreen(true);
            }),
      [hasScreen],
    );
    return hasScreen && <Component />;
  };
}
