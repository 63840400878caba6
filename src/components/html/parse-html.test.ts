/*
 * Runs the parser on short pieces of HTML and compares its blocks, written as one compact line
 * each, with the expected ones. A line reads tags, marker and text, parted by bars.
 */
import { parseHtml } from './parse-html';

/** Each block as its tags, its marker and its runs, links in brackets. */
const read = (html: string) =>
  parseHtml(html).map(({ tags, marker = '', runs }) =>
    [
      tags.join('>'),
      marker,
      runs
        .map(({ text, tags: inline, link }) => {
          // The run "more" inside a bold tag becomes "b(more)"; with several tags the outermost
          // comes first.
          const marked = inline.length ? `${inline.join('+')}(${text})` : text;
          return link ? `${marked}[${link}]` : marked;
        })
        .join(''),
    ].join('|'),
  );

// An unclosed paragraph stays open, hence "p>p" for the second one. A non-breaking space counts as
// blank when trimmed, so the last case gives no blocks.
test.each<[string, string, string[]]>([
  ['plain text', 'Tom &amp; Jerry &#8377;5 &lt;3, 1 < 2', ['||Tom & Jerry ₹5 <3, 1 < 2']],
  ['bold in a text', 'Get <b>more</b> trips', ['||Get b(more) trips']],
  ['paragraphs and breaks', '<p>One<br/>line</p>\n <p>Two</p>', ['p||One\nline', 'p||Two']],
  ['unclosed tags', '<p>One<p>Two <b>bold', ['p||One', 'p>p||Two b(bold)']],
  [
    'lists',
    '<ol><li><p>First</p></li><li>Second<ul><li>Inner</li></ul></li></ol>',
    ['ol>li|1.|First', 'ol>li|2.|Second', 'ol>li>ul>li|•|Inner'],
  ],
  [
    'links',
    '<a href="https://a.example/?x=1&amp;y=2">web</a> <a href=tel:+91900>call</a>',
    ['||a(web)[https://a.example/?x=1&y=2] a(call)[tel:+91900]'],
  ],
  ['links to scripts', `<a href=" java&#115;cript:alert(1)">x</a>`, ['||a(x)']],
  [
    'no scripts, frames or comments',
    `Hi<script>if (a<b) "</p>"</script><iframe src=x>no</iframe><!-- <b>no</b> --><STYLE>p{}`,
    ['||Hi'],
  ],
  ['nothing', '<p>&nbsp;</p> <div></div>', []],
])('%s', (_, html, blocks) => expect(read(html)).toEqual(blocks));
