import { track } from '@/core/analytics/analytics';
import type { Id } from '@/core/api/read';
import { checkListingCreation } from '@/core/listings/listing-api';
import type { ListingCreationPrompt } from '@/core/listings/types';
import type { Navigate } from '@/navigation/routes/navigation-service';

interface Options {
  /** The enrolment of the car to share. */
  qelId?: Id | null;
  navigate: Navigate;
  /** Begins the event of a prompt; the second names the way without one. */
  eventNames?: [string?, string?];
}

interface Answer {
  action_prompt: ListingCreationPrompt;
}

let isChecking = false;

/**
 * Asks whether the host should do something before sharing a car, and goes on to the dates when not,
 * or when that can't be told. The caller shows the prompt. A call while another asks does nothing.
 */
export async function handleFabActionHelper(
  { qelId, navigate, eventNames = [] }: Options,
  onPrompt?: (answer: Answer) => void,
  onNoPrompt?: () => void,
) {
  if (isChecking) return;
  isChecking = true;
  const { action_prompt } = await checkListingCreation(qelId).catch(() => ({
    action_prompt: undefined,
  }));
  isChecking = false;
  if (action_prompt) {
    track('link_clicked', { activity: `${eventNames[0]}_check_listing_popup_show` });
    onPrompt?.({ action_prompt });
    return;
  }
  track('link_clicked', { activity: eventNames[1] });
  onNoPrompt?.();
  navigate('DateTimeSelectionScreen', { btnAction: 'create_listing' });
}
