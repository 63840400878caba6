import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';

import { crashLog } from '@/platform/crash-log';

/**
 * Readers turn what a server sent into values of ours, at the border, so that the screens meet no
 * surprise. Each gives nothing for a value that is missing or unreadable; an empty text or record
 * counts as missing.
 */
type Reader<Value = any> = (value: unknown) => Value;

/** The type that a reader gives: `type Car = Read<typeof car>`. */
export type Read<R extends Reader> = NonNullable<ReturnType<R>>;

/** As the server sent it: some answers hold numbers, others their text. Compare with `sameId`. */
export type Id = string | number;

export const sameId = (one?: Id | null, other?: Id | null) =>
  String(one ?? '') === String(other ?? '');

export const text = (value: unknown): string | undefined =>
  typeof value === 'string' || typeof value === 'number' ? String(value) || undefined : undefined;

export const id = (value: unknown): Id | undefined =>
  typeof value === 'number' ? value : text(value);

export const number = (value: unknown): number | undefined => {
  const found = text(value)?.trim() ? Number(value) : NaN;
  return Number.isFinite(found) ? found : undefined;
};

export const flag = (value: unknown): boolean => Boolean(value);

/** The code of a screen, as text whatever the server sent; 0 names none. */
export const screenCode = (value: unknown) => (Number(value) === 0 ? undefined : text(value));

/** A date-time text that can be read, unchanged. */
export const time = (value: unknown) => {
  const found = text(value);
  return found && isValid(parseISO(found)) ? found : undefined;
};

export const oneOf =
  <Value extends string>(...values: Value[]) =>
  (value: unknown): Value | undefined =>
    values.find((known) => known === value);

/** Any record, whole: the server's own data, which only goes on to a request or a route. */
export const anyRecord = (value: unknown): Record<string, any> | undefined =>
  typeof value === 'object' && value !== null && !Array.isArray(value) ? value : undefined;

type Shape = Record<string, Reader>;
type MayMiss<R extends Reader> = undefined extends ReturnType<R> ? true : false;
type Fields<S extends Shape, Needed extends keyof S> = {
  [
    Name in keyof S as MayMiss<S[Name]> extends true ? (Name extends Needed ? Name : never) : Name
  ]: NonNullable<ReturnType<S[Name]>>;
} & {
  [
    Name in keyof S as MayMiss<S[Name]> extends true ? (Name extends Needed ? never : Name) : never
  ]?: ReturnType<S[Name]>;
};
type Plain<Type> = { [Name in keyof Type]: Type[Name] };

/** A record with a reader for each field; without one of the needed fields it is unreadable. */
export const record =
  <S extends Shape, Needed extends keyof S & string = never>(shape: S, ...needed: Needed[]) =>
  (value: unknown): Plain<Fields<S, Needed>> | undefined => {
    const given = anyRecord(value);
    if (!given || !Object.keys(given).length) return undefined;
    const fields = Object.entries(shape).map(([name, read]) => [name, read(given[name])]);
    const found = Object.fromEntries(fields);
    return needed.some((name) => found[name] === undefined) ? undefined : found;
  };

/** Records of several kinds, told apart by one field. */
export const variants =
  <Tag extends string, Kinds extends Shape>(tag: Tag, kinds: Kinds) =>
  (
    value: unknown,
  ):
    | { [Kind in keyof Kinds & string]: Plain<Record<Tag, Kind> & Read<Kinds[Kind]>> }[keyof Kinds &
        string]
    | undefined => {
    const kind = String(anyRecord(value)?.[tag]);
    const found = Object.hasOwn(kinds, kind) ? kinds[kind](value) : undefined;
    return found && { ...found, [tag]: kind };
  };

/** A list without its unreadable items. These are logged by the field that tells them apart. */
export const list =
  <Item>(read: Reader<Item | undefined>, tag = 'type') =>
  (value: unknown): Item[] =>
    (Array.isArray(value) ? value : []).flatMap((item, index) => {
      const found = read(item);
      if (found !== undefined) return [found];
      const kind = anyRecord(item) ? item[tag] : item;
      crashLog.log(`Skipped item ${index} of a server's list, with the ${tag} ${kind}`);
      return [];
    });

/** The values of a record whose keys only tell them apart, in their order. */
export const valuesOf =
  <Item>(read: Reader<Item | undefined>) =>
  (value: unknown): Item[] =>
    list(read)(Object.values(anyRecord(value) ?? {}));

/** Tells a list that the server left out from an empty one. */
export const ifGiven =
  <Value>(read: Reader<Value>) =>
  (value: unknown): Value | undefined =>
    value === undefined || value === null ? undefined : read(value);
