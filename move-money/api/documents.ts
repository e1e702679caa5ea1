import { read } from '@tolvar/common-kit/requests';
import { upload } from '@tolvar/platform/files';
import { SECOND } from '../model/constants';
import { moveMoneyApiClient } from './client';
import { REST_ENDPOINTS } from './endpoints';
import { documentTypes } from './replies';

const { DOCUMENT_CENTER } = REST_ENDPOINTS;
const LINE_OF_BUSINESS = 'Brokerage';

export const getDocumentTypes = ({ accountUuid }: { accountUuid: string }) =>
  read(
    moveMoneyApiClient.instance.post(`${DOCUMENT_CENTER}/document-types/search`, {
      accountUuids: [accountUuid],
      // The service spells it like this.
      businesLine: LINE_OF_BUSINESS,
    }),
    documentTypes,
  );

export type NewDocument = {
  uri: string;
  type: string;
  filename: string;
  accountUuid: string;
  documentTypeId: string | number;
  /** The application that sends it. */
  documentSource: string;
};

export const uploadDocument = (
  token: string,
  { uri, type, filename, accountUuid, documentTypeId, documentSource }: NewDocument,
) =>
  upload({
    url: moveMoneyApiClient.getApiClientUrl(`${DOCUMENT_CENTER}/uploaded-documents`),
    headers: { Authorization: `Bearer ${token}` },
    parts: [
      { name: 'file', value: { uri, name: filename, type } },
      { name: 'accountUuids', value: accountUuid },
      { name: 'documentTypeId', value: String(documentTypeId) },
      { name: 'lineOfBusiness', value: LINE_OF_BUSINESS },
      { name: 'documentSource', value: documentSource },
    ],
    timeout: 120 * SECOND,
  });
