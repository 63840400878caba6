import { anyRecord, list, record, text, type Read } from '@/core/api/read';

const card = record(
  { title: text, subtitle: text, icon: text, value: (value: unknown) => value },
  'title',
);

export type QuestionnaireCard = Read<typeof card>;

const page = record({ title: text, key: text, cards: list(card, 'title') }, 'key');

export type PageKey = 'p1' | 'p2';

/** Two questions, one a page; the server puts the one to begin with first. */
export function onboardingQuestionnaire(body: unknown) {
  const given = anyRecord(body) ?? {};
  const pages = { p1: page(given.p1), p2: page(given.p2) };
  const first = Object.keys(given).find((key) => pages[key as PageKey]) as PageKey | undefined;
  return { pages, first };
}
