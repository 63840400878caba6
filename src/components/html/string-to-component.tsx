/*
 * Turns HTML from a server into native text. The parser yields blocks of runs; each block becomes
 * a view with one text, and each run a nested text inside it. Styles are looked up by tag name for
 * both, with the caller's laid over the usual ones.
 */
import { Platform, StyleSheet, Text, type TextStyle, View } from 'react-native';

import { app } from '@/platform/app';
import { fonts } from '@/theme/fonts';
import { theme } from '@/theme/theme';
import { typography } from '@/theme/typography';

import { type Block, parseHtml, type Run } from './parse-html';

type TagsStyles = Record<string, TextStyle | undefined>;

interface Props {
  /** A server's HTML text. */
  children?: string | null;
  /** Styles by tag name; "body" is around everything. */
  tagsStyles?: TagsStyles;
}

const bold: TextStyle = fonts.semiBold;

const usualStyles: TagsStyles = {
  body: typography.body2Default,
  h1: typography.h5Default,
  h2: typography.h6Default,
  h3: typography.subheadDefault,
  h4: typography.title1Default,
  h5: bold,
  h6: bold,
  th: bold,
  dt: bold,
  b: bold,
  strong: bold,
  i: { fontStyle: 'italic' },
  em: { fontStyle: 'italic' },
  u: { textDecorationLine: 'underline' },
  s: { textDecorationLine: 'line-through' },
  a: { color: theme['color-text-info'], textDecorationLine: 'underline' },
};

/** The browser's own links can be reached by keyboard and opened elsewhere. */
const linkProps = (link: string): object =>
  Platform.OS === 'web'
    ? { href: link, hrefAttrs: { target: '_blank', rel: 'noopener' } }
    : { role: 'link', onPress: () => void app.open(link) };

/** Draws a server's HTML as native text: paragraphs, headings, lists, emphasis and links. */
export function StringToComponent({ children, tagsStyles = {} }: Props) {
  // Later styles win, so for one tag the caller's beats the usual one, but an inner tag's usual
  // style still beats the caller's style for a tag around it.
  const stylesOf = (tags: string[]) => tags.flatMap((tag) => [usualStyles[tag], tagsStyles[tag]]);

  const drawRun = ({ text, tags, link }: Run, index: number) => (
    <Text key={index} style={stylesOf(tags)} {...(link && linkProps(link))}>
      {text}
    </Text>
  );
  const drawBlock = ({ tags, marker, runs }: Block, index: number) => {
    // The body style goes first, so any other tag can override it; a body tag in the HTML itself
    // is taken out to keep it from being applied twice.
    const style = stylesOf(['body', ...tags.filter((tag) => tag !== 'body')]);
    // Matches h1 to h6 but not header or html, which are block tags too.
    const heading = tags.some((tag) => /^h\d$/.test(tag));
    const text = (
      <Text role={heading ? 'heading' : undefined} style={[style, marker ? styles.itemText : null]}>
        {runs.map(drawRun)}
      </Text>
    );
    // A list in a list has two "li" tags, so it starts at (2 - 1) * 20 = 20; the outer list starts
    // at 0.
    const depth = tags.filter((tag) => tag === 'li').length;
    if (!depth) return <View key={index}>{text}</View>;
    return (
      <View key={index} style={[styles.item, { paddingStart: (depth - 1) * 20 }]}>
        <Text style={[style, styles.marker]}>{marker}</Text>
        {text}
      </View>
    );
  };
  // Null or missing text is read as empty and leaves an empty box.
  return <View style={styles.box}>{parseHtml(children ?? '').map(drawBlock)}</View>;
}

const styles = StyleSheet.create({
  box: { gap: 8 },
  item: { flexDirection: 'row' },
  marker: { minWidth: 20 },
  itemText: { flex: 1 },
});
