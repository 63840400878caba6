import { type ComponentType, useEffect, useState } from 'react';

import { app } from '@/platform/app';

/**
 * The phone can start the app without a screen, for a push say. Nothing is drawn then, until the
 * host opens the app while it still runs.
 */
export function withHeadlessCheck(Component: ComponentType) {
  return function HeadlessCheck() {
    const [hasScreen, setHasScreen] = useState(() => !app.isHeadless());
    useEffect(() => {
      if (hasScreen) return;
      const draw = () => app.state() === 'active' && setHasScreen(true);
      draw();
      return app.onStateChange(draw);
    }, [hasScreen]);
    return hasScreen && <Component />;
  };
}
