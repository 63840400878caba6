/**
 * Runs the work at once, before returning, so tests needn't wait.
 */
export const whenIdle = (work: () => void) => work();
