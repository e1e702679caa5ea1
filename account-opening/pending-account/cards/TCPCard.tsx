import { Box, IconButton, TypographyBox } from '@tolvar/common-kit';
import { Badge } from '@tolvar/design-system';
import { LOCALES, t } from '../../locales/keys';
import { DocumentsManagerRoute, DocumentTypeIDs } from '../../model';
import type { PendingAccountProps } from '../props';
import { PendingCard } from './PendingCard';

const texts = LOCALES.pendingAccount.recommendedActions;

type TCPCardProps = Pick<
  PendingAccountProps,
  'parentTestId' | 'accountUuid' | 'onOpenDocumentsManager'
> & { isTCPDone: boolean; refreshUploadedDocumentCount: () => void };

/** Invites the client to name somebody whom the firm may turn to: a trusted contact person. */
export function TCPCard({ parentTestId, isTCPDone, ...props }: TCPCardProps) {
  const { onPress } = useTCPCard(props);
  const testID = `${parentTestId}-tcp-card`;
  return (
    <PendingCard
      testID={testID}
      badge={
        <Badge
          type={isTCPDone ? 'Positive' : 'NeutralBlue'}
          variant="SecondaryMedium"
          text={t(isTCPDone ? texts.badgeDone : texts.badgeLabel)}
          testID={`${testID}-badge`}
        />
      }
    >
      <Box flexDirection="row" alignItems="center" gap={8} testID={`${testID}-action`}>
        <TypographyBox flex={1} testID={`${testID}-text`}>
          {t(texts.addContact)}
        </TypographyBox>
        {!isTCPDone && (
          <IconButton
            iconName="chevronRight"
            variant="TextSecondary"
            accessibilityLabel={t(texts.addContact)}
            onPress={onPress}
            testID={`${testID}-cta`}
          />
        )}
      </Box>
    </PendingCard>
  );
}

export function useTCPCard({
  accountUuid,
  onOpenDocumentsManager,
  refreshUploadedDocumentCount,
}: Omit<TCPCardProps, 'parentTestId' | 'isTCPDone'>) {
  return {
    onPress: () =>
      onOpenDocumentsManager({
        screen: DocumentsManagerRoute.DownloadAndUploadDocuments,
        params: {
          accountId: accountUuid,
          onRefresh: refreshUploadedDocumentCount,
          documentTypeId: DocumentTypeIDs.TCP_IDENTITY,
        },
      }),
  };
}
