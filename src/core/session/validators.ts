/**
 * Checks typed e-mail addresses and passwords; the e-mail pattern is anchored at both ends, so the
 * whole text must match.
 */
const atom = String.raw`[^<>()[\]\\.,;:@"\s]+`;
const localPart = String.raw`(?:${atom}(?:\.${atom})*|".+")`;
const domain = String.raw`(?:\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[a-zA-Z\d-]+\.)+[a-zA-Z]{2,})`;
const emailPattern = new RegExp(`^${localPart}@${domain}$`);

export const validateEmail = (text: string) => emailPattern.test(text);

/** A password holds no blanks. */
export const validatePassword = (text: string) => !/\s/.test(text);
