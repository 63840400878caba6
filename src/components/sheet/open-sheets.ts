import { useSyncExternalStore } from 'react';

let open = 0;
const listeners = new Set<() => void>();

function change(by: number) {
  open += by;
  listeners.forEach((tell) => tell());
}

/** Counts a sheet as open until the result is called. */
export function countSheet() {
  change(1);
  return () => change(-1);
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Whether the host has a sheet before him: no screen should open behind it. */
export const useHasOpenSheet = () => useSyncExternalStore(subscribe, () => open > 0);
