const characters = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';
const LENGTH = 16;

/** Names a start of the app, or one search, to a service. It keeps no secret. */
export const getRandomString = () =>
  Array.from({ length: LENGTH }, () =>
    characters.charAt(Math.floor(Math.random() * characters.length)),
  ).join('');
