import type { stringsEn } from './en';

type English = typeof stringsEn;

/** What every table holds: the English one's sections and keys, no more and no fewer. */
export type Strings = { [S in keyof English]: { [K in keyof English[S]]: string } };
