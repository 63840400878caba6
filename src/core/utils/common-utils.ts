const magnitudes = [
  [1e12, 'T'],
  [1e9, 'B'],
  [1e6, 'M'],
  [1e3, 'K'],
  [1, ''],
] as const;

/** "1.5K" for 1500. A value between -1 and 1 comes back as it is. */
export function formatNumber(value: number, decimals = 2): string | number {
  const found = magnitudes.find(([threshold]) => Math.abs(value) >= threshold);
  if (!found) return value;
  const [threshold, suffix] = found;
  return `${Number((value / threshold).toFixed(decimals))}${suffix}`;
}

/** Calls `fn` once in `wait` milliseconds, late and with the first call's argument. */
export function throttle<Arg>(fn: (arg: Arg) => void, wait: number) {
  let pending = false;
  return (arg: Arg) => {
    if (pending) return;
    pending = true;
    setTimeout(() => {
      pending = false;
      fn(arg);
    }, wait);
  };
}

/** Calls `fn` when no call has come for `wait` milliseconds, as the last call asked. */
export function debounce<This, Args extends unknown[]>(
  fn: (this: This, ...args: Args) => void,
  wait: number,
) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return function (this: This, ...args: Args) {
    clearTimeout(timer);
    timer = setTimeout(() => fn.apply(this, args), wait);
  };
}

/**
 * Waits for all and never rejects: each outcome has a `status`, "fulfilled" or "rejected".
 * @public
 */
export const allSettled = <Values extends readonly unknown[]>(promises: Values) =>
  Promise.allSettled(promises);

/** The screens that a server's answer may name. */
const openScreens = new Set([
  'DateTimeSelectionStack',
  'MulticarStack',
  'HostPricingControl',
  'CarRatingsScreen',
  'AccountDetailsScreen',
  'AddCarFeaturesStack',
  'UploadImagesStack',
  'RatingAnalyticScreen',
]);

interface Navigation {
  navigate: (screenName: string, params: object) => void;
}

/** Opens a screen that a server's answer names, if it is one of those that may be opened so. */
export function redirectionHandler(
  navigation: Navigation | undefined,
  screenName: string,
  params: object = {},
) {
  if (openScreens.has(screenName)) navigation?.navigate(screenName, { ...params });
}

/** Every half hour of a day, "00:00" to "23:30". */
export const timeArray = Array.from({ length: 48 }, (_, index) => {
  const hour = String(Math.floor(index / 2)).padStart(2, '0');
  return `${hour}:${index % 2 ? '30' : '00'}`;
});
