/*
 * Shows a whole amount, a negative one with a fraction, and zero.
 */
import type { Samples } from '@/components/samples';
import { theme } from '@/theme/theme';

import { PriceBlock } from './price-block';

export const priceBlockSamples: Samples = {
  Earnings: () => <PriceBlock amount={12500} textStyle={{ color: theme['color-text-primary'] }} />,
  'A charge': () => <PriceBlock amount={-249.5} textStyle={{ color: theme['color-text-error'] }} />,
  // Zero is still written out; only a missing amount draws nothing.
  Nothing: () => <PriceBlock amount={0} />,
};
