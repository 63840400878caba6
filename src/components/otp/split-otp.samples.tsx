/*
 * Live samples of SplitOtp2, each holding its own code.
 */
import { useState } from 'react';

import type { Samples } from '@/components/samples';

import { SplitOtp2 } from './split-otp';

const filled = (start: string, isRefused = false) =>
  function Filled() {
    const [code, setCode] = useState(start);
    // The refusal lasts while the code is the starting one: typing 2 after "111111" leaves "2" in
    // ordinary boxes.
    return (
      <SplitOtp2
        code={code}
        setCode={setCode}
        maximumLength={6}
        isRefused={isRefused && code === start}
      />
    );
  };

export const splitOtpSamples: Samples = {
  Empty: filled(''),
  'With a gap': filled('12 456'),
  'Refused: the next digit begins anew': filled('111111', true),
};
