import { uploadDocument as send } from '@tolvar/common-kit/document-centre';
import { read } from '@tolvar/common-kit/requests';
import { moveMoneyApiClient } from './client';
import { REST_ENDPOINTS } from './endpoints';
import { documentTypes } from './replies';

const { DOCUMENT_CENTER } = REST_ENDPOINTS;

export const getDocumentTypes = ({ accountUuid }: { accountUuid: string }) =>
  read(
    moveMoneyApiClient.instance.post(`${DOCUMENT_CENTER}/document-types/search`, {
      accountUuids: [accountUuid],
      // The service spells it like this.
      businesLine: 'Brokerage',
    }),
    documentTypes,
  );

type NewDocument = {
  uri: string;
  type: string;
  filename: string;
  accountUuid: string;
  documentTypeId: string | number;
  /** The application that sends it. */
  documentSource: string;
};

export const uploadDocument = (token: string, { uri, type, filename, ...document }: NewDocument) =>
  send({
    ...document,
    token,
    url: moveMoneyApiClient.getApiClientUrl(`${DOCUMENT_CENTER}/uploaded-documents`),
    file: { uri, name: filename, type },
  });
