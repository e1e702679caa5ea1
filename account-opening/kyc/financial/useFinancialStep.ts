import { useConstCallback } from '@tolvar/common-kit';
import type { AnnualIncomeHandle, NetWorthHandle } from '@tolvar/profile/sections';
import type { RefObject } from 'react';
import type { OAAAmplitudeEventInput } from '../../analytics';
import { useOaaNavigation } from '../../application/navigation';
import { useTrackKycAnswer } from '../useTrackKycAnswer';

type StepOptions = {
  section: RefObject<AnnualIncomeHandle | NetWorthHandle | null>;
  isReading: boolean;
  event: keyof typeof OAAAmplitudeEventInput;
  /** The next question. */
  next: string;
};

/** The Next button of a question about money, whose section saves the answer itself. */
export function useFinancialStep({ section, isReading, event, next }: StepOptions) {
  const { goOn } = useOaaNavigation();
  const track = useTrackKycAnswer();
  return useConstCallback(async () => {
    track(event);
    const result = await section.current?.submit();
    // Without a result the section has asked the client something.
    if (!result || result.validationField?.hasError || isReading) return;
    if (result.apiError) throw new Error('The answer was not saved.');
    goOn(next);
  });
}
