import type { Host } from '../worlds/types';

import { Refusal, type Call, type Routes } from './types';

type HostRoutes = Record<string, (call: Call & { host: Host }) => ReturnType<Routes[string]>>;

/** Routes that only a signed-in host may ask; everyone else hears that the session has ended. */
export const forHost = (routes: HostRoutes): Routes =>
  Object.fromEntries(
    Object.entries(routes).map(([route, answer]) => [
      route,
      (call: Call) => {
        if (call.host) return answer({ ...call, host: call.host });
        const message = 'Please sign in again.';
        throw new Refusal(401, { status: false, error_code: 1018, message });
      },
    ]),
  );
