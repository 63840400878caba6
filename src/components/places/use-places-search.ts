import { useEffect, useRef, useState } from 'react';

import { track } from '@/core/analytics/analytics';
import { showFailure } from '@/core/api/show-failure';
import type { ApiError } from '@/core/api/types';
import {
  GetAutocomplete,
  SearchPlaces,
  type GeoAddress,
  type PlaceSuggestion,
} from '@/core/geo/geo-api';
import { useLatest } from '@/core/utils/use-latest';

export interface PlacesSearchOptions {
  /** Gets the place that the host chose. */
  setAddress: (place: GeoAddress) => void;
  /** Places near it are suggested first. */
  city?: string;
  /** The screen's name in analytics. */
  fromScreen?: string;
}

/** The geo service is asked when the host has stopped typing for so long. */
const PAUSE = 1000;

export function usePlacesSearch({
  setAddress,
  city,
  fromScreen = 'add_location',
}: PlacesSearchOptions) {
  const [text, setText] = useState('');
  /** Nothing before the first search and after a choice. */
  const [places, setPlaces] = useState<PlaceSuggestion[]>();
  const [searching, setSearching] = useState(false);
  const [chosen, setChosen] = useState<PlaceSuggestion>();
  /** A choice ends the search before it, whose late answer would open the list again. */
  const latest = useLatest();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  async function search(wanted: string) {
    timer.current = undefined;
    if (!wanted.trim()) return;
    track('link_clicked', { activity: `${fromScreen}_place_search_${wanted}` });
    setChosen(undefined);
    setSearching(true);
    try {
      setPlaces(await latest(GetAutocomplete(wanted, city)));
    } catch (failure) {
      const { error, ...others } = failure as ApiError;
      showFailure({ ...others, message: error || others.message });
    }
    setSearching(false);
  }

  return {
    text,
    places,
    searching,
    chosen,
    type(typed: string) {
      setText(typed);
      clearTimeout(timer.current);
      timer.current = setTimeout(() => void search(typed), PAUSE);
    },
    /** The keyboard's search key: no need to wait. */
    submit() {
      if (!timer.current) return;
      clearTimeout(timer.current);
      void search(text);
    },
    async choose(place: PlaceSuggestion) {
      clearTimeout(timer.current);
      setSearching(false);
      setChosen(place);
      try {
        const found = await latest(SearchPlaces(place.place_id));
        if (found) {
          setPlaces(undefined);
          setText(place.title ?? '');
          setAddress(found);
        }
      } catch (failure) {
        showFailure(failure as ApiError);
      }
      setChosen(undefined);
    },
  };
}
