import { Badge } from '@tolvar/design-system';
import { LOCALES, t } from '../../locales/keys';
import { RequiredDocumentsStatus } from '../../model';
import type { NamedDocument } from '../data/documents';
import type { PendingAccountProps } from '../props';
import { ActionRequiredBadge } from './ActionRequiredBadge';
import { PendingCard } from './PendingCard';
import { UploadDocumentList } from './UploadDocumentList';

const { Approved, DocumentsNeeded, PendingApproval } = RequiredDocumentsStatus;

const texts = LOCALES.pendingAccount.requiredDocuments;

type RequiredDocumentsCardProps = Pick<
  PendingAccountProps,
  'parentTestId' | 'onOpenDocumentsManager'
> & {
  isLoading: boolean;
  status?: RequiredDocumentsStatus;
  requiredDocuments: NamedDocument[];
  accountId: string;
  onRefreshVerificationData: () => void;
};

/** Documents besides those that show who the client is. */
export function RequiredDocumentsCard({
  parentTestId,
  isLoading,
  status,
  requiredDocuments,
  ...list
}: RequiredDocumentsCardProps) {
  const { isApproved, docsDescription } = useRequiredDocumentsCard({ status });
  const testID = `${parentTestId}-required-documents-card`;
  const badges = {
    [DocumentsNeeded]: <ActionRequiredBadge parentTestID={`${testID}-badge`} />,
    [Approved]: (
      <Badge
        type="Positive"
        variant="SecondaryMedium"
        iconName="check"
        text={t(texts.approvedBadge)}
        testID={`${testID}-badge`}
      />
    ),
    [PendingApproval]: null,
    [RequiredDocumentsStatus.NotApplicable]: null,
  };
  return (
    <PendingCard
      testID={testID}
      picture="neededDocuments"
      isLoading={isLoading}
      badge={status && badges[status]}
      title={isApproved ? undefined : t(texts.title)}
      description={t(docsDescription)}
    >
      {!isApproved && (
        <UploadDocumentList
          {...list}
          documentList={requiredDocuments}
          testID={`${testID}-upload-document-list`}
        />
      )}
    </PendingCard>
  );
}

export function useRequiredDocumentsCard({ status }: { status?: RequiredDocumentsStatus }) {
  const isRequired = status === DocumentsNeeded;
  const isPending = status === PendingApproval;
  const openDescription = isPending ? texts.descriptionPendingApproval : texts.descriptionApproved;
  return {
    isRequired,
    isPending,
    isApproved: status === Approved,
    docsDescription: isRequired ? texts.descriptionRequired : openDescription,
  };
}
