/** Numbers are read from left to right in every language. The browser wants it as an attribute. */
export const leftToRight = { dir: 'ltr', style: { direction: 'ltr' } } as const;
