/** A text as the server keeps it, for every language that a visitor can choose. */
interface Text {
  en: string;
  hi: string;
  ar: string;
  vi: string;
  id: string;
}

const isText = (value: object): value is Text => 'en' in value && 'ar' in value;

/** The same content with every text in one language, and with its "{name}" places filled. */
export function inLanguage(
  content: unknown,
  language: string,
  values: Record<string, string>,
): any {
  const inside = (value: unknown) => inLanguage(value, language, values);
  if (Array.isArray(content)) return content.map(inside);
  if (typeof content === 'object' && content !== null) {
    if (isText(content)) return inside(content[language as keyof Text] ?? content.en);
    return Object.fromEntries(
      Object.entries(content).map(([name, value]) => [name, inside(value)]),
    );
  }
  return typeof content === 'string'
    ? content.replace(/\{(\w+)\}/g, (_, name: string) => values[name] ?? '')
    : content;
}
