import { createContext } from 'react';

/** Whether the screen is sending something. Buttons then take no presses; back controls still do. */
export const Busy = createContext(false);
