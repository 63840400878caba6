export type Language = 'en' | 'ar' | 'vi' | 'id' | 'fil' | 'hi';

/** One of our own texts, in every language. */
export type OwnText = Record<Language, string>;
