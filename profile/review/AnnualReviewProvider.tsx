import { apiClient, HttpClient } from '@tolvar/app';
import { getNumber } from '@tolvar/platform/remote-config';
import { observer } from 'mobx-react-lite';
import { createContext, type ReactNode, useContext, useMemo } from 'react';
import { ProfileProvider, type ProfileProviderProps } from '../ProfileProvider';
import {
  type AnnualReview,
  type AnnualReviewCountdownService,
  AnnualReviewService,
  ThrowAnnualReviewService,
} from './AnnualReviewService';
import { AnnualReviewState } from './annualReviewState';

type AnnualReviewContextValue = { annualReviewService: AnnualReview; annualReviewDone: boolean };

const AnnualReviewContext = createContext<AnnualReviewContextValue>({
  annualReviewService: new ThrowAnnualReviewService(),
  annualReviewDone: false,
});

export const useAnnualReviewContext = () => useContext(AnnualReviewContext);

const countdownService: AnnualReviewCountdownService = {
  getCountdown: async () => getNumber('KYC_ANNUAL_REVIEW_COUNTDOWN'),
};

export const useAnnualReviewCountdownServiceFactory = () => countdownService;

const client = new HttpClient(apiClient);

type Props = Pick<ProfileProviderProps, 'context'> & { children: ReactNode };

/** The profile's services and those of its yearly review, for the whole app. */
export const AnnualReviewProvider = observer(function AnnualReviewProvider({
  context,
  children,
}: Props) {
  const countdown = useAnnualReviewCountdownServiceFactory();
  const annualReviewService = useMemo(
    () => new AnnualReviewService(client, countdown),
    [countdown],
  );
  return (
    <AnnualReviewContext.Provider
      value={{ annualReviewService, annualReviewDone: AnnualReviewState.isCompleted }}
    >
      <ProfileProvider apiClient={apiClient} context={context}>
        {children}
      </ProfileProvider>
    </AnnualReviewContext.Provider>
  );
});
