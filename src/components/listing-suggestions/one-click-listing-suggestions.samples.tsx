/*
 * Shows the suggestions in their two kinds: for new listings, and for extensions of the first
 * listing of a sandbox host with two cars.
 */
import { View } from 'react-native';

import type { Samples } from '@/components/samples';
import { fromSandbox, sandboxHosts } from '@/components/sandbox-samples';
import { suggestionsAnswer } from '@/core/home/types';

import { extensionsOf, listingsOf, newSuggestions } from '../../../sandbox/worlds/listings';

import { OneClickListingSuggestions } from './one-click-listing-suggestions';

/**
 * The negative margin takes back 16 on each side, as the section brings its own padding of 16.
 */
const show = (suggestions: object[], type?: 'extend') => () => (
  <View style={{ marginHorizontal: -16 }}>
    <OneClickListingSuggestions
      {...fromSandbox(suggestionsAnswer, { suggestions })}
      type={type}
      handleSuggestionItemClick={() => {}}
    />
  </View>
);

export const listingSuggestionSamples: Samples = {
  'For a new listing': show(newSuggestions()),
  'For a longer one': show(extensionsOf(listingsOf(sandboxHosts['two cars'])[0]), 'extend'),
};
