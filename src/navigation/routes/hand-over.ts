/** The name under which a screen finds what the one before it has handed over. */
export type HandedOver<Value> = string & { readonly value?: Value };

const held = new Map<string, unknown>();

/**
 * For tokens and functions: they stay out of the routes' parameters, which end up in addresses, logs
 * and reports. Only their name travels.
 */
export function handOver<Value>(value: Value): HandedOver<Value> {
  const name = `handed-over-${held.size + 1}`;
  held.set(name, value);
  return name;
}

export const takeOver = <Value>(name: HandedOver<Value>) => held.get(name) as Value;
