let current = '';
const listeners = new Set<() => void>();

function change(key: string) {
  current = key;
  listeners.forEach((listener) => listener());
}

/** The one video of the app that is open. */
export const playing = {
  get: () => current,
  set: change,
  clear(key: string) {
    if (current === key) change('');
  },
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
