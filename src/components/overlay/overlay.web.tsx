import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { useWindowDimensions, View } from 'react-native';

import { app } from '@/platform/app';
import { layoutDirection } from '@/platform/layout-direction';

import type { OverlayProps } from './types';

/** The page's own, also for a sheet that belongs to a field of numbers, which is read the other way. */
const direction = { dir: layoutDirection.isRightToLeft() ? 'rtl' : 'ltr' } as object;

/** The open overlays, the front one last. */
const open: { element: HTMLElement; layer: number }[] = [];

/** Everything behind the front overlay is out of reach of keys, touches and screen readers. */
function keepToFront() {
  const front = open.at(-1)?.element;
  const behind = [document.getElementById('root'), ...open.map(({ element }) => element)];
  behind.forEach((element) => element && (element.inert = Boolean(front) && element !== front));
}

const keepToOverlay = (event: KeyboardEvent) => event.stopPropagation();

export function Overlay({ active, onBack, label, layer = 0, children }: OverlayProps) {
  const ref = useRef<View>(null);
  // follows the browser's visible part, which an open keyboard makes smaller
  const { height } = useWindowDimensions();
  // read before a field of the content takes the focus
  const [before] = useState(() => document.activeElement as HTMLElement | null);

  const back = useEffectEvent(() => {
    // the side drawer below would close when the same key is let go
    document.addEventListener('keyup', keepToOverlay, { capture: true, once: true });
    onBack();
    return true;
  });
  useEffect(() => {
    if (!active) return;
    const element = ref.current as unknown as HTMLElement;
    const stop = app.onHardwareBack(back);
    // the toolkit's text fields keep their keys from the rest of the page
    const escape = (event: KeyboardEvent) => {
      if (event.key !== 'Escape' || event.defaultPrevented) return;
      event.stopPropagation();
      back();
    };
    element.addEventListener('keydown', escape);
    return () => {
      stop();
      element.removeEventListener('keydown', escape);
    };
  }, [active]);

  // Before anything new is drawn: a field there that asks for the focus must be within reach.
  useLayoutEffect(() => {
    if (!active) return;
    const element = ref.current as unknown as HTMLElement;
    const entry = { element, layer };
    const above = open.findIndex((other) => other.layer > layer);
    open.splice(above < 0 ? open.length : above, 0, entry);
    keepToFront();
    const isFront = open.at(-1) === entry;
    if (isFront && !element.contains(document.activeElement)) {
      element.focus({ preventScroll: true });
    }
    return () => {
      open.splice(open.indexOf(entry), 1);
      keepToFront();
      // React puts the focus back where it was when a commit ends; the next screen may take it, too
      queueMicrotask(() => {
        const { activeElement } = document;
        const free = activeElement === document.body || element.contains(activeElement);
        if (free) before?.focus({ preventScroll: true });
      });
    };
  }, [active, layer, before]);

  return createPortal(
    <View
      {...direction}
      ref={ref}
      role="dialog"
      aria-modal
      aria-label={label}
      tabIndex={-1}
      style={{
        position: 'absolute',
        top: 0,
        start: 0,
        end: 0,
        height,
        zIndex: layer,
        outlineWidth: 0,
        pointerEvents: active ? 'auto' : 'none',
      }}
    >
      {children}
    </View>,
    document.body,
  );
}
