/** Phones have no keyboard to go on with. */
export const useReturningFocus = (_screen: unknown) => {};
