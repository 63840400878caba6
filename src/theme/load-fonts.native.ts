/** The faces are part of the installed app. */
export const loadFonts = (then: () => void) => then();
