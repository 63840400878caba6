import { latinDigits } from '@/core/utils/digits';

/** What the boxes hold. A blank in the code is a box that the host has emptied inside it. */
export interface Entry {
  code: string;
  /** The box that the host has picked; the first free one otherwise. */
  selected?: number;
}

const firstGap = (code: string) => (code.includes(' ') ? code.indexOf(' ') : code.length);

export const activeBox = ({ code, selected }: Entry) => selected ?? firstGap(code);

const put = (code: string, index: number, character: string) =>
  (code.slice(0, index) + character + code.slice(index + 1)).trimEnd();

/** What was typed or pasted into the code, wherever the cursor stood; nothing when it was replaced. */
function insertedInto(code: string, text: string): string | undefined {
  for (let at = code.length; at >= 0; at--) {
    const rest = code.length - at;
    const end = text.length - rest;
    if (end > at && text.startsWith(code.slice(0, at)) && text.endsWith(code.slice(at))) {
      return text.slice(at, end);
    }
  }
  return undefined;
}

/** The selected digit goes; in an empty box the one before it, as everywhere. */
function remove({ code, selected = code.length }: Entry): Entry {
  const upToSelected = code.slice(0, selected + 1).trimEnd();
  if (!upToSelected) return { code, selected };
  const index = upToSelected.length - 1;
  const rest = put(code, index, ' ');
  return { code: rest, selected: index < rest.length ? index : undefined };
}

/**
 * The boxes share one field, which the phone's autofill and a paste reach as well. From its new text
 * this tells what the host did: a digit fills the first gap, a whole code replaces everything. After a
 * code that was refused, a digit begins a new one.
 */
export function editCode(
  entry: Entry,
  fieldText: string,
  length: number,
  isRefused = false,
): Entry {
  const { code, selected } = entry;
  const text = latinDigits(fieldText).replace(/[^\d ]/g, '');
  if (text === code) return entry;
  if (text.length === code.length - 1) return remove(entry);

  const inserted = insertedInto(code, text)?.trim() ?? '';
  if (inserted.length === 1) {
    const gap = firstGap(code);
    if (gap < length) return { code: put(code, gap, inserted) };
    if (selected !== undefined) return { code: put(code, selected, inserted) };
    return isRefused ? { code: inserted } : entry;
  }
  const pasted = inserted.length >= length ? inserted : text;
  return { code: pasted.replaceAll(' ', '').slice(0, length) };
}
