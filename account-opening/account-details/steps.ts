import { accountProductType, OaaAccountDetailsRoute } from '../model';

/** What decides which questions the client is asked, and in which order. */
export type DetailsSituation = {
  productType?: string;
  isCASLAccepted: boolean;
  /** All agreements are accepted with one press. */
  isClickToAccept: boolean;
};

type Step = readonly [route: string, concerns: (situation: DetailsSituation) => boolean];

const everybody = () => true;
const selfDirected = ({ productType }: DetailsSituation) => productType === accountProductType.SD;
const withoutCasl = ({ isCASLAccepted }: DetailsSituation) => !isCASLAccepted;

const Detail = OaaAccountDetailsRoute;

const clickToAcceptSteps: readonly Step[] = [
  [Detail.AccountUsagePurpose, everybody],
  [Detail.AccountTradeOptions, selfDirected],
  // A self-directed client finds the question among the consents.
  [Detail.Casl, (situation) => withoutCasl(situation) && !selfDirected(situation)],
  [Detail.ConsentCommunications, selfDirected],
  [Detail.SecurityHolderMaterials, selfDirected],
  [Detail.Agreements, everybody],
];

const steps: readonly Step[] = [
  [Detail.AccountUsagePurpose, everybody],
  [Detail.AccountTradeOptions, selfDirected],
  [Detail.Agreements, everybody],
  [Detail.ConsentCommunications, selfDirected],
  [Detail.SecurityHolderMaterials, selfDirected],
  [Detail.AccountPolicy, withoutCasl],
];

const toRoutes = (rows: readonly Step[], situation: DetailsSituation) =>
  rows.filter(([, concerns]) => concerns(situation)).map(([route]) => route);

const getRows = ({ isClickToAccept }: DetailsSituation) =>
  isClickToAccept ? clickToAcceptSteps : steps;

/** The questions that this client is asked before the papers are signed. */
export const getDetailsSteps = (situation: DetailsSituation) =>
  toRoutes(getRows(situation), situation);

/** Where Next leads. A step that the client has come to all the same knows its place. */
export function getNextDetailsStep(route: string, situation: DetailsSituation): string {
  const rows = getRows(situation);
  const later = rows.slice(rows.findIndex(([name]) => name === route) + 1);
  return toRoutes(later, situation)[0] ?? Detail.IdentityVerificationChoice;
}
