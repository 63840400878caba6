const HOUR = 3_600_000;

const address = (path: string) => `http://localhost:${process.env.SANDBOX_PORT ?? 4010}/${path}`;

/** The address of a picture of sandbox/pictures, by its name. */
export const picture = (name: string) => address(`pictures/${name}.png`);

/** The address of a file of sandbox/media. */
export const media = (name: string) => address(`media/${name}`);

/** So many hours from now, at the next full or half hour. */
const moment = (hours: number) => new Date(Math.ceil((Date.now() + hours * HOUR) / 1.8e6) * 1.8e6);

/** "2026-03-05 17:30": the servers write local times, and the hosts of the sandbox live in India. */
export const inIndia = (time: Date) =>
  time.toLocaleString('sv-SE', {
    timeZone: 'Asia/Kolkata',
    dateStyle: 'short',
    timeStyle: 'short',
  });

export const localTime = (hoursFromNow: number) => inIndia(moment(hoursFromNow));

export const isoTime = (hoursFromNow: number) => moment(hoursFromNow).toISOString();

/** "05 Mar 2026" */
export const date = (daysFromNow: number) =>
  moment(daysFromNow * 24).toLocaleDateString('en-GB', {
    day: '2-digit',
    month: 'short',
    year: 'numeric',
  });
