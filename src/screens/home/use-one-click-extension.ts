/*
 * Extends a listing from a suggestion and tells the host how it went. A press is reported, the
 * change is sent, and the outcome is both reported and shown in an alert. After a success the
 * suggestions of both kinds are fetched again, since the old ones no longer hold; after a failure
 * they stay as they are. The busy state covers the whole run, the fetching included.
 */
import { differenceInMilliseconds } from 'date-fns/differenceInMilliseconds';
import { parseISO } from 'date-fns/parseISO';
import { useState } from 'react';

import { error } from '@/core/api/response';
import type { ApiError } from '@/core/api/types';
import {
  fetchOneClickListingExtensionIfNeeded,
  fetchOneClickListingIfNeeded,
} from '@/core/home/home-parts';
import { reportOnHome } from '@/core/home/report';
import type { ListingSuggestion } from '@/core/home/types';
import { update } from '@/core/listings/listing-api';
import { useAppDispatch } from '@/core/store/hooks';
import { alerts } from '@/platform/alerts';
import { translate } from '@/translations/translate';

const DAY = 24 * 60 * 60 * 1000;

function spanOf({ start_time, end_time }: ListingSuggestion) {
  // In milliseconds between two moments, and negative if the end lies before the start. A span of
  // 36 hours gives a `numberOfDays` of 2, since 1.5 is rounded, and a `duration` of 36, which is
  // in hours and not rounded.
  const span = differenceInMilliseconds(parseISO(end_time), parseISO(start_time));
  return {
    start_time,
    end_time,
    numberOfDays: Math.round(span / DAY),
    duration: (span / DAY) * 24,
  };
}

const tell = (title: string, message: string | undefined) =>
  alerts.show({
    title,
    message,
    buttons: [{ text: translate('common', 'ok') }],
    dismissable: false,
  });

/** Makes a listing longer with one tap. One is sent at a time. */
export function useOneClickExtension() {
  const dispatch = useAppDispatch();
  const [isSending, setSending] = useState(false);

  const send = async (suggestion: ListingSuggestion) => {
    // The listing keeps its original start, so only its end moves. The suggestion's own start
    // stands in only when the original one is undefined; a null would pass through.
    const { listing_id = '', original_start_time = suggestion.start_time, end_time } = suggestion;
    const change = { listing_id, starts: original_start_time, ends: end_time, confirm: 1 } as const;
    // The span reported is the suggestion's, from `start_time`, and not that of the whole listing
    // as it is sent.
    const report = (how: 'success' | 'failed') =>
      reportOnHome({ activity: `one_click_listing_extension_${how}`, ...spanOf(suggestion) });
    try {
      const { title, msg, reschedule_msg } = await update(change);
      report('success');
      tell(title ?? translate('common', 'success'), msg ?? reschedule_msg);
    } catch (failure) {
      report('failed');
      const { title, msg } = error(
        failure as ApiError,
        translate('common', 'something-went-wrong'),
        translate('common', 'please-try-again'),
      );
      // Shown without waiting for an answer. The return then skips the fetching below, as nothing
      // has changed on the server.
      tell(title, msg);
      return;
    }
    // what can be offered has changed, for the new listings too
    await Promise.allSettled([
      dispatch(fetchOneClickListingExtensionIfNeeded()),
      dispatch(fetchOneClickListingIfNeeded()),
    ]);
  };

  const handleOneClickListingExtension = async (suggestion: ListingSuggestion) => {
    // Reported ahead of the busy check, so presses that are turned away are counted as well.
    reportOnHome(
      { activity: 'one_click_listing_extension' },
      {
        category_id: 'one_click_listing_extension',
        activity: 'click',
        values: suggestion.listing_id,
      },
    );
    if (isSending) return;
    setSending(true);
    // A failed request is handled inside `send`, and `allSettled` doesn't reject when a fetch
    // fails, so neither keeps the reset below from running.
    await send(suggestion);
    setSending(false);
  };
  return { isSending, handleOneClickListingExtension };
}
