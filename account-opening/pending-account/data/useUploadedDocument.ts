import { getUploadedDocumentCount } from '../../api';
import { DocumentTypeIDs } from '../../model';
import type { PendingAccountProps } from '../props';
import { isDocumentUploaded } from './documents';
import { useSelectedFetch } from './useSelectedFetch';

const { TCP_IDENTITY } = DocumentTypeIDs;

/** Whether the client has named a trusted contact person. */
export function useUploadedDocument({ isSelectedAccount }: PendingAccountProps) {
  const { data, isLoading, refresh } = useSelectedFetch(
    () => getUploadedDocumentCount({ documentTypeIds: [TCP_IDENTITY] }),
    isSelectedAccount,
  );
  return {
    isTCPDone: isDocumentUploaded(data, TCP_IDENTITY),
    isUploadedDocumentsCountLoading: isLoading,
    refreshUploadedDocumentCount: refresh,
  };
}
