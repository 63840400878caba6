import { useEffect, useEffectEvent, useState } from 'react';

import { useBusy } from '@/components/screen/use-busy';
import { failureText, isUnanswered } from '@/core/api/response';
import type { ApiError } from '@/core/api/types';

import { useCountdown } from './use-countdown';

const SECONDS_UNTIL_RESEND = 30;

export interface OtpSteps<Accepted> {
  /** Has the server send a code. */
  send: (isResend: boolean) => Promise<unknown>;
  verify: (code: string) => Promise<Accepted>;
  /**
   * What an accepted code leads to. When that comes to nothing the next press repeats this step alone,
   * as the code is spent.
   */
  finish: (accepted: Accepted) => Promise<unknown>;
  /** For what a screen reports or shows beside the failure's line. */
  onNotAccepted?: (error: ApiError) => void;
  onNotResent?: (error: ApiError) => void;
}

interface Options {
  /** The screen asks for the first code itself; otherwise the one before it has done so. */
  sendsFirst?: boolean;
  /** False when a failed request ends the asking: no resend is offered any more. */
  resendsAfterFailure?: boolean;
  isComplete?: (code: string) => boolean;
}

interface Failure {
  text: string;
  /** The server said no: the same code isn't worth another try. */
  isRefusal: boolean;
  /** The host has typed since. */
  isEdited: boolean;
}

export type Otp = ReturnType<typeof useOtp>;

/**
 * The one-time password of any screen: asking for it, counting down to the next one, checking it. One
 * request runs at a time.
 */
export function useOtp<Accepted>(
  steps: OtpSteps<Accepted>,
  { sendsFirst = false, resendsAfterFailure = true, isComplete = Boolean }: Options = {},
) {
  const [code, setCode] = useState('');
  const [failure, setFailure] = useState<Failure>();
  const [wasResent, setWasResent] = useState(false);
  const [canResend, setCanResend] = useState(true);
  const [accepted, setAccepted] = useState<{ by: Accepted }>();
  const [isSending, setIsSending] = useState(false);
  const [isBusy, run] = useBusy();
  const countdown = useCountdown(SECONDS_UNTIL_RESEND);

  const fail = (error: ApiError) =>
    setFailure({ text: failureText(error), isRefusal: !isUnanswered(error), isEdited: false });

  function notSent(error: ApiError) {
    setCode('');
    countdown.stop();
    setCanResend(resendsAfterFailure);
    fail(error);
  }

  const sendFirst = useEffectEvent(() => void steps.send(false).catch(notSent));
  useEffect(() => {
    if (sendsFirst) sendFirst();
  }, [sendsFirst]);

  const resend = () =>
    run(async () => {
      setWasResent(false);
      setIsSending(true);
      try {
        await steps.send(true);
      } catch (error) {
        steps.onNotResent?.(error as ApiError);
        return notSent(error as ApiError);
      } finally {
        setIsSending(false);
      }
      setCode('');
      setFailure(undefined);
      setWasResent(true);
      countdown.restart();
    });

  async function accept(): Promise<{ by: Accepted }> {
    const answer = { by: await steps.verify(code) };
    setAccepted(answer);
    setFailure(undefined);
    return answer;
  }

  const check = () =>
    run(async () => {
      let answer = accepted;
      try {
        answer ??= await accept();
      } catch (error) {
        steps.onNotAccepted?.(error as ApiError);
        return fail(error as ApiError);
      }
      await steps.finish(answer.by);
    });

  const isRefused = Boolean(failure?.isRefusal && !failure.isEdited);
  const canSubmit = isComplete(code) && !isRefused;

  return {
    code,
    type(text: string) {
      setCode(text);
      setFailure((known) => known && { ...known, isEdited: true });
    },
    canSubmit,
    submit: () => {
      if (canSubmit) void check();
    },
    isChecking: isBusy && !isSending,
    isSending,
    failure,
    isRefused,
    /** Until a resend: 0 and below offer it at once. Nothing when there is none any more. */
    secondsLeft: canResend && !accepted ? countdown.left : undefined,
    resend: () => void resend(),
    wasResent: wasResent && countdown.left >= 0,
  };
}
