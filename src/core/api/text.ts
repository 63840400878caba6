type Values = Record<string, unknown> | readonly unknown[];

/** The query string of a record: null is written as "null", an absent value as an empty one. */
export function serialize(record: Record<string, unknown>): string {
  return Object.entries(record)
    .map(([key, value]) => `${key}=${encodeURIComponent(String(value === undefined ? '' : value))}`)
    .join('&');
}

/** The fields that have a value, for calls that leave out the others. */
export const present = (record: Record<string, unknown>) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined));

/**
 * Fills "{name}" from a record, or "{0}", "{1}" … from the arguments. What has no value becomes the
 * empty text; a placeholder in double braces loses the outer pair and stays.
 */
export function template(text: string, ...values: unknown[]): string {
  const [first] = values;
  const given =
    values.length === 1 && typeof first === 'object' && first !== null ? (first as Values) : values;
  return text.replace(/\{(\w+)\}/g, (match, name: string, index: number) => {
    if (text[index - 1] === '{' && text[index + match.length] === '}') return name;
    return Object.hasOwn(given, name) ? String((given as Record<string, unknown>)[name] ?? '') : '';
  });
}
