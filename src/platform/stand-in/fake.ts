/**
 * Behaves like a build without a sandbox: reports vanish and questions get undefined.
 */
export const standIn = {
  available: () => false,
  report: () => {},
  ask: async () => undefined,
  listen: () => () => {},
};
