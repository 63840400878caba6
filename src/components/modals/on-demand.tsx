import { type ComponentType, useEffect, useImperativeHandle, useRef, useState } from 'react';

import type { SheetHandle, SheetRef } from './modal-context';

/** A sheet that is drawn from its first opening on: until then it takes no time from the start. */
export function onDemand<Show extends unknown[]>(getSheet: () => ComponentType<SheetRef<Show>>) {
  return function OnDemand({ ref, layer }: SheetRef<Show>) {
    const [first, setFirst] = useState<{ Sheet: ComponentType<SheetRef<Show>>; show: Show }>();
    const sheet = useRef<SheetHandle<Show>>(null);
    useImperativeHandle(ref, () => ({
      handleShow(...show) {
        if (sheet.current) sheet.current.handleShow(...show);
        else setFirst({ Sheet: getSheet(), show });
      },
      handleClose() {
        if (sheet.current) sheet.current.handleClose();
        else setFirst(undefined);
      },
    }));
    useEffect(() => {
      if (first) sheet.current?.handleShow(...first.show);
    }, [first]);
    return first && <first.Sheet ref={sheet} layer={layer} />;
  };
}
