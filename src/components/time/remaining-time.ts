import { parse } from 'date-fns/parse';

export interface RemainingTime {
  hour: number;
  minute: number;
  second: number;
}

/** From now to a local time written "yyyy-MM-dd HH:mm"; negative once it has passed. */
export function remainingTime(endTime: string, now = Date.now()): RemainingTime {
  const left = Math.trunc((parse(endTime, 'yyyy-MM-dd HH:mm', now).getTime() - now) / 1000);
  return {
    hour: Math.trunc(left / 3600),
    minute: Math.trunc((left % 3600) / 60),
    second: left % 60,
  };
}

/** Two digits at least; a time that couldn't be read counts as zero. */
export const zeroPad = (value: number) => String(value || 0).padStart(2, '0');
