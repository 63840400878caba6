/**
 * The names of `fonts`, each with the weights that it is drawn in. A browser joins only faces of
 * the same weights to one font, so every file is declared for each of them.
 */
const families = {
  IBMPlexSans: ['100 500', '501 700'],
  'IBMPlexSans-Medium': ['500', '501 700'],
  'IBMPlexSans-SemiBold': ['600 700'],
};

/** The files of public/fonts by the characters they hold. The browser fetches those that it needs. */
const files = {
  'latin-more': 'U+100-24F,U+2C7-2DD,U+1E80-1E9E',
  vietnamese: 'U+102-103,U+110-111,U+128-129,U+168-169,U+1A0-1A1,U+1AF-1B0,U+300-309,U+1EA0-1EF9',
  currencies: 'U+20A8,U+20AB,U+20B1,U+20B9',
  latin: 'U+0-FF,U+131,U+152-153,U+2BB-2BC,U+2C6,U+2DA,U+2DC,U+2000-206F,U+20AC,U+2122,U+2212',
  arabic: 'U+600-6FF,U+750-77F,U+FB50-FDFF,U+FE70-FEFC',
  devanagari: 'U+900-97F,U+1CD0-1CF9,U+25CC,U+A830-A839,U+A8E0-A8FF',
};
/** These have a file for each weight, the others hold all weights in one. */
const inTwoWeights = ['arabic', 'devanagari'];

/** For every other script, and for everything when a file can't be had. */
const anySans = ['Roboto', 'Helvetica Neue', 'Arial'].map((name) => `local("${name}")`).join();

/**
 * Declares the app's faces, each with its weight: a "600" that meets a face of unknown weight would
 * be made bolder once more. Only then the first text is drawn, so that it never changes its face.
 */
export function loadFonts(then: () => void) {
  const first: Promise<unknown>[] = [];
  for (const [family, weights] of Object.entries(families)) {
    for (const weight of weights) {
      document.fonts.add(new FontFace(family, anySans, { weight }));
      for (const [name, unicodeRange] of Object.entries(files)) {
        const bold = weight.endsWith('700') && inTwoWeights.includes(name);
        const source = `url(/fonts/${name}${bold ? '-bold' : ''}.woff2), ${anySans}`;
        const face = new FontFace(family, source, { weight, unicodeRange });
        document.fonts.add(face);
        if (name === 'latin') first.push(face.load());
      }
    }
  }
  const patience = new Promise((resolve) => setTimeout(resolve, 1000));
  void Promise.race([Promise.allSettled(first), patience]).then(then);
}
