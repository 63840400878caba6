import { useEffect, useState } from 'react';

/**
 * Whole seconds until the host may ask for another code: 0 when he may, and -1 from a second later,
 * or at once when it was `stop`ped. By the clock, as a phone doesn't tick while it sleeps.
 */
export function useCountdown(seconds: number) {
  const [{ endsAt, now }, setTime] = useState(() => startingNow(seconds));
  const left = Math.max(-1, Math.ceil((endsAt - now) / 1000));
  const isRunning = left >= 0;

  useEffect(() => {
    if (!isRunning) return;
    const tick = () => setTime((time) => ({ ...time, now: Date.now() }));
    const ticking = setInterval(tick, 1000);
    return () => clearInterval(ticking);
  }, [isRunning]);

  return {
    left,
    restart: () => setTime(startingNow(seconds)),
    stop: () => setTime({ endsAt: 0, now: Date.now() }),
  };
}

function startingNow(seconds: number) {
  const now = Date.now();
  return { endsAt: now + seconds * 1000, now };
}
