/*
 * Samples of the HTML text component: a long page with most kinds of markup, a line with the
 * caller's own styles, and bare text.
 */
import type { Samples } from '@/components/samples';
import { theme } from '@/theme/theme';

import { StringToComponent } from './string-to-component';

/**
 * Holds a list inside the second numbered item, so the item after it must go on with 3. The script
 * is dropped with its content, while the last paragraph keeps its text and loses only its handler.
 */
const terms = `<h2>Terms of the referral programme</h2>
<p>You earn <b>₹5,000</b> for every friend who <i>shares a car</i>. <a href="https://velmora.example">Read more</a>,
<a href="mailto:help@velmora.example">write to us</a> or call <a href="tel:+918068275700">+91 80682 75700</a>.</p>
<ol><li>Your friend signs up with your code</li><li>The car passes the check:<ul><li>Papers are valid and the insurance covers the whole length of the listing</li><li>No damages</li></ul></li><li>The first guest returns the car</li></ol>
<script>alert('never')</script><p onclick="alert(1)">Velmora &amp; partners &copy; 2027</p>`;

export const stringToComponentSamples: Samples = {
  'A page of terms': () => <StringToComponent>{terms}</StringToComponent>,
  'One line with a style of its own': () => (
    <StringToComponent tagsStyles={{ p: { fontSize: 12, color: theme['color-text-error'] } }}>
      {'<p>Most hosts choose <b>5 km</b></p>'}
    </StringToComponent>
  ),
  'Text without tags': () => <StringToComponent>Get 3 &lt; 5 trips</StringToComponent>,
};
