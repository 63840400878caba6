/*
 * Checks a referral code with the server while it is typed, and tells the form the verdict. Every
 * change gets a running number, and the answers are sorted by it, since they can arrive in another
 * order than the requests left. Refusals and failed requests both end as a verdict with a message,
 * while an accepted code is also written to storage after a pause.
 */
import { useRef, useState } from 'react';

import { trackCT } from '@/core/analytics/analytics';
import type { ApiError } from '@/core/api/types';
import { PostActionCall } from '@/core/car-onboarding/car-onboarding-api';
import { keyValueStore } from '@/core/storage/key-value-store';
import { translate } from '@/translations/translate';

const STORED_AFTER = 1000;

interface Verdict {
  isAccepted: boolean;
  message: string;
}

const reportClick = (category_id: string, more?: object) =>
  void trackCT('link_clicked', {
    'Event Screen': 'PersonalDetails',
    category_id,
    activity: 'click',
    ...more,
  });

/**
 * Has the server check the code at every change. Only the last answer is shown. An accepted code is
 * kept for the form of the first car, also when the host types on; the one typed last stays.
 */
export function useReferralCode(city = 'bangalore') {
  const [isOpen, setIsOpen] = useState(false);
  const [code, setCode] = useState('');
  const [verdict, setVerdict] = useState<Verdict>();
  // A ref, so that an answer arriving after later renders still compares itself with the newest
  // numbers. Checks count from 1, so 0 stands for none yet.
  const checks = useRef({ last: 0, lastAccepted: 0 });

  function keep(referral_code: string, check: number) {
    // If checks 1 and 2 are both accepted but 2 answers first, then 1 is below lastAccepted and is
    // dropped.
    if (check < checks.current.lastAccepted) return;
    checks.current.lastAccepted = check;
    setTimeout(() => {
      // When check 3 is accepted and check 4 within the next second, the timer of 3 finds 4 here
      // and writes nothing. A later refusal doesn't touch the number, so it cancels no write.
      if (check !== checks.current.lastAccepted) return;
      void keyValueStore.set('newUserReferralCode', referral_code);
    }, STORED_AFTER);
  }

  async function ask(referral_code: string, check: number): Promise<Verdict> {
    try {
      const path = '/pelio_forms/verify_referral_code';
      const { status, message = '' } = await PostActionCall(path, { referral_code, city });
      if (status !== 200) return { isAccepted: false, message };
      keep(referral_code, check);
      reportClick('referral_code_valid', { values: referral_code });
      return { isAccepted: true, message };
    } catch (failure) {
      // An empty message falls back to the general text as well, which is why this is || and not
      // ??.
      const message = (failure as ApiError).message || translate('common', 'please-try-again');
      return { isAccepted: false, message };
    }
  }

  return {
    isOpen,
    open() {
      reportClick('referral_code');
      setIsOpen(true);
    },
    code,
    verdict,
    async type(text: string) {
      setCode(text);
      // Taken before the request leaves, so the numbers follow the order of typing.
      const check = ++checks.current.last;
      const answer = await ask(text, check);
      if (check === checks.current.last) setVerdict(answer);
    },
  };
}
