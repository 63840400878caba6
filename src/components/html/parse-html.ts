/** A piece of text with the inline tags around it, outermost first. */
export interface Run {
  text: string;
  tags: string[];
  link?: string;
}

/** A paragraph, heading or list item, with the block tags around it, outermost first. */
export interface Block {
  tags: string[];
  /** What stands before a list item: a dot or its number. */
  marker?: string;
  runs: Run[];
}

const blockTags = new Set(
  'address article aside blockquote body center dd div dl dt figure footer form h1 h2 h3 h4 h5 h6 header html li main nav ol p pre section table tbody td th thead tr ul'.split(
    ' ',
  ),
);
/** Tags without content of their own. */
const emptyTags = new Set('br hr img input link meta source wbr'.split(' '));
/** Tags whose content is no text for a reader. */
const hiddenTags =
  'applet audio canvas embed frameset head iframe math noscript object script select style svg template textarea title video';

const characters: Record<string, string> = {
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  apos: "'",
  nbsp: '\u00a0',
  hellip: '…',
  ndash: '–',
  mdash: '—',
  lsquo: '‘',
  rsquo: '’',
  ldquo: '“',
  rdquo: '”',
  bull: '•',
  middot: '·',
  rarr: '→',
  times: '×',
  deg: '°',
  copy: '©',
  reg: '®',
  trade: '™',
  euro: '€',
  pound: '£',
};

function decode(text: string): string {
  return text.replace(/&(#x[\da-f]+|#\d+|[a-z]+);/gi, (whole, name: string) => {
    if (!name.startsWith('#')) return characters[name] ?? whole;
    const code = name[1].toLowerCase() === 'x' ? parseInt(name.slice(2), 16) : +name.slice(1);
    return code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : '';
  });
}

/** Web pages, mail and phone numbers; any other address is no link. */
function linkOf(attributes: string): string | undefined {
  const [, double, single, bare] =
    /(?:^|\s)href\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"'>]+))/i.exec(attributes) ?? [];
  const address = decode(double ?? single ?? bare ?? '').trim();
  return /^(https?:\/\/|mailto:|tel:)/i.test(address) ? address : undefined;
}

const hidden = new RegExp(
  `<(${hiddenTags.replaceAll(' ', '|')})\\b[^>]*>[\\s\\S]*?(</\\1\\s*>|$)`,
  'gi',
);
const tokens = /<(\/?)([a-z][a-z\d]*)((?:"[^"]*"|'[^']*'|[^"'>])*)>|([^<]+|<)/gi;

interface Open {
  tag: string;
  link?: string;
  /** Of a numbered list: its last number. */
  count?: number;
}

/** Reads a server's HTML as text: what a reader sees of it, and no script, frame or handler. */
export function parseHtml(html: string): Block[] {
  const blocks: Block[] = [];
  let open: Open[] = [];
  let block: Block | undefined;

  const addText = (text: string) => {
    if (!block) {
      if (!text.trim()) return;
      block = { tags: open.map(({ tag }) => tag).filter((tag) => blockTags.has(tag)), runs: [] };
      blocks.push(block);
    }
    const last = block.runs.at(-1)?.text ?? '\n';
    const shown = /\s$/.test(last) ? text.replace(/^ +/, '') : text;
    if (!shown) return;
    const inline = open.filter(({ tag }) => !blockTags.has(tag));
    block.runs.push({
      text: shown,
      tags: inline.map(({ tag }) => tag),
      link: inline.findLast(({ link }) => link)?.link,
    });
  };

  const startItem = () => {
    const list = open.findLast(({ tag }) => tag === 'ul' || tag === 'ol');
    if (list?.count !== undefined) list.count += 1;
    const marker = list?.count === undefined ? '•' : `${list.count}.`;
    const tags = [...open.map(({ tag }) => tag).filter((tag) => blockTags.has(tag)), 'li'];
    block = { tags, marker, runs: [] };
    blocks.push(block);
  };

  const text = html.replace(/<!--[\s\S]*?(-->|$)|<![^>]*>/g, '').replace(hidden, '');
  for (const [, slash, name, attributes, plain] of text.matchAll(tokens)) {
    const tag = name?.toLowerCase();
    if (plain) addText(decode(plain.replace(/[ \t\r\n]+/g, ' ')));
    else if (tag === 'br') addText('\n');
    else if (slash) {
      const index = open.findLastIndex((entry) => entry.tag === tag);
      if (index >= 0) open = open.slice(0, index);
      if (blockTags.has(tag)) block = undefined;
    } else if (!emptyTags.has(tag)) {
      if (tag === 'li') startItem();
      // the paragraph that stands first in a list item goes on in the item's line
      else if (blockTags.has(tag) && block?.runs.length !== 0) block = undefined;
      open.push({
        tag,
        link: tag === 'a' ? linkOf(attributes) : undefined,
        count: tag === 'ol' ? 0 : undefined,
      });
    }
  }
  return blocks.filter(({ runs }) => runs.some((run) => run.text.trim()));
}
