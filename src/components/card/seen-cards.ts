interface Card {
  /** From the left, as cards are laid out. */
  x: number;
  width: number;
}

interface Row {
  /** From where reading starts. */
  offset: number;
  width: number;
  contentWidth: number;
}

const SEEN_AFTER = 200;

/**
 * Tells which cards of a row a host has seen: half of the card for 200 ms, and again each time the
 * card comes back.
 */
export function seenCards(isRightToLeft: boolean) {
  const cards = new Map<string, Card>();
  const inView = new Map<string, ReturnType<typeof setTimeout>>();
  const row: Row = { offset: 0, width: 0, contentWidth: 0 };
  let tell = (_key: string) => {};

  function look() {
    for (const [key, { x, width }] of cards) {
      const start = isRightToLeft ? row.contentWidth - x - width : x;
      const shown = Math.min(start + width, row.offset + row.width) - Math.max(start, row.offset);
      const isInView = width > 0 && shown >= width / 2;
      if (!isInView) {
        clearTimeout(inView.get(key));
        inView.delete(key);
      } else if (!inView.has(key)) {
        inView.set(
          key,
          setTimeout(() => tell(key), SEEN_AFTER),
        );
      }
    }
  }
  return {
    place(key: string, card: Card) {
      cards.set(key, card);
      look();
    },
    move(change: Partial<Row>) {
      Object.assign(row, change);
      look();
    },
    follow(listener: typeof tell) {
      tell = listener;
    },
    stop: () => inView.forEach(clearTimeout),
  };
}
