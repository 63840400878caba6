export const standIn = {
  available: () => false,
  report: () => {},
  listen: () => () => {},
};
