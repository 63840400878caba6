/** Runs what nobody waits for once there is nothing more urgent to do, such as drawing a screen. */
export function whenIdle(work: () => void) {
  // Safari doesn't tell
  if ('requestIdleCallback' in globalThis) requestIdleCallback(work, { timeout: 1000 });
  else setTimeout(work, 100);
}
