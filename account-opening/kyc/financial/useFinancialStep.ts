import { useConstCallback } from '@tolvar/common-kit';
import type { AnnualIncomeHandle, NetWorthHandle } from '@tolvar/profile/sections';
import type { RefObject } from 'react';
import { useNextStep, useTrackAnswer } from '../hooks';

type StepOptions = {
  section: RefObject<AnnualIncomeHandle | NetWorthHandle | null>;
  isReading: boolean;
  event: string;
};

/** The Next button of a question about money, whose section saves the answer itself. */
export function useFinancialStep({ section, isReading, event }: StepOptions) {
  const goToNextStep = useNextStep();
  const track = useTrackAnswer();
  return useConstCallback(async () => {
    track(event);
    // What the section still shows may be out of date.
    if (isReading) return;
    const result = await section.current?.submit();
    // Without a result the section has asked the client something.
    if (!result || result.validationField?.hasError) return;
    if (result.apiError) throw new Error('The answer was not saved.');
    goToNextStep();
  });
}
