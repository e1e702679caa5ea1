import { createContext, useContext } from 'react';
import type { AccountApplication, ApplicationAvailableValues } from '../api';
import type {
  ApplicationStateEvent,
  ApplicationType,
  accountProductType,
  OaaQuestionnaireStatus,
} from '../model';

type ValueOf<Table> = Table[keyof Table];

export type OaaProductType = ValueOf<typeof accountProductType>;
export type OaaApplicationType = ValueOf<typeof ApplicationType>;
export type OaaQuestionnaireStatusId = ValueOf<typeof OaaQuestionnaireStatus>;

export type OaaApplicationData = {
  accountApplication?: AccountApplication;
  availableValues?: ApplicationAvailableValues;
  /** The account that was opened from the application. */
  accountId?: string;
};

export type OaaApplicationContextValue = {
  applicationId?: string;
  /** The last reply about the application. */
  applicationData?: OaaApplicationData;
  setApplicationData: (data?: OaaApplicationData) => void;
  isAccountApplicationLoading: boolean;

  selectedProductType?: OaaProductType;
  setSelectedProductType: (productType?: OaaProductType) => void;
  selectedApplicationType?: OaaApplicationType;
  setSelectedApplicationType: (applicationType?: OaaApplicationType) => void;
  setSelectedAccountDetailType: (accountDetailType?: string) => void;

  /** A client who holds an account has answered the profile's questions before. */
  isKycComplete: boolean;
  isFetchAccountsDone: boolean;
  userHasOneOrMoreAccounts: boolean;
  isCASLAccepted: boolean;

  /** The client has just chosen another product or type for an application that existed. */
  isAccountJustChanged: boolean;
  setIsAccountJustChanged: (isChanged: boolean) => void;
  isResumingIdVerification: boolean;

  furthestReachedRoute?: string;
  setFurthestReachedRoute: (route?: string) => void;

  questionnaireId?: string;
  setQuestionnaireId: (questionnaireId?: string) => void;
  /** As it was when the client came back to the application. */
  portfolioQuestionnaireStatus?: OaaQuestionnaireStatusId;
  setPortfolioQuestionnaireStatus: (status?: OaaQuestionnaireStatusId) => void;

  /** The account opened from the application, or the pending one that the client came back to. */
  generatedAccountUuid?: string;
  setGeneratedAccountUuid: (accountUuid?: string) => void;

  /** Settles once the application is the one in progress. */
  createAccountApplication: (applicationType: OaaApplicationType) => Promise<void>;
  /** Without an id, the application in progress. */
  deleteAccountApplication: (applicationUuid?: string) => Promise<void>;
  /** Opens the account that the application asks for. */
  submitAccountApplication: () => Promise<void>;

  onApplicationStateChanged?: (event: ApplicationStateEvent) => Promise<void> | void;
  onAddFunds?: () => void;
};

const doNothing = () => {};
const settle = async () => {};

export const initialOaaApplicationContextValue: OaaApplicationContextValue = {
  setApplicationData: doNothing,
  isAccountApplicationLoading: false,
  setSelectedProductType: doNothing,
  setSelectedApplicationType: doNothing,
  setSelectedAccountDetailType: doNothing,
  isKycComplete: false,
  isFetchAccountsDone: false,
  userHasOneOrMoreAccounts: false,
  isCASLAccepted: false,
  isAccountJustChanged: false,
  setIsAccountJustChanged: doNothing,
  isResumingIdVerification: false,
  setFurthestReachedRoute: doNothing,
  setQuestionnaireId: doNothing,
  setPortfolioQuestionnaireStatus: doNothing,
  setGeneratedAccountUuid: doNothing,
  createAccountApplication: settle,
  deleteAccountApplication: settle,
  submitAccountApplication: settle,
};

export const OaaApplicationContext = createContext(initialOaaApplicationContextValue);

export const useOaaApplicationContext = () => useContext(OaaApplicationContext);
