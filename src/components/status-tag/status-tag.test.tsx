/*
 * Renders the tag for pairs of props and expected label, covering numbers, text codes and absent
 * ones.
 */
import { render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { StatusTag } from './status-tag';

test.each<[ComponentProps<typeof StatusTag>, string | null]>([
  [{ status: 1 }, 'LIVE'],
  [{ status: '1', type: 'listing' }, 'LIVE'],
  [{ status: 1, type: 'payment' }, 'pending'],
  [{ status: '3', type: 'payment' }, 'paid'],
  [{ status: 0, type: 'listing' }, 'upcoming'],
  [{ status: 2 }, 'upcoming'],
  [{ status: 0 }, null],
  [{ status: null, type: 'listing' }, null],
  [{}, null],
])('%j shows %s', (props, label) => {
  render(<StatusTag {...props} />);
  // Labels stay in lower case here because capitals come from the style; no matching text counts
  // as null.
  expect(screen.queryByText(/./)?.props.children ?? null).toBe(label);
});
