import { read } from '@tolvar/common-kit/requests';
import {
  type DocumentsTypes,
  DocumentsTypesCollection,
  mapDocumentsTypesToClient,
  mapDocumentsTypeToServer,
  type Pictures,
} from '../documents/documentsTypes';
import { type IdVerificationHttpClient, UPLOAD_TIMEOUT } from './IdVerificationHttpClient';
import { documentTypes, upload } from './replies';

export type PhotoIdUpload = {
  type: DocumentsTypes;
  picture: Pictures;
  base64: string;
  /** On the back of a document only. */
  barcode?: string;
  signature?: string;
};

export class DocumentsService {
  private readonly client: IdVerificationHttpClient;
  private readonly baseUrl: string;

  constructor(client: IdVerificationHttpClient, baseUrl: string) {
    this.client = client;
    this.baseUrl = baseUrl;
  }

  async getDocumentsTypes() {
    const response = await this.client.request({
      method: 'get',
      path: `${this.baseUrl}/v1/customer-verifications/identity/document-types`,
      enableValidateStatus: true,
    });
    if (!response.hasStatus(200)) return new DocumentsTypesCollection();
    return mapDocumentsTypesToClient(await read(response, documentTypes));
  }

  /** Gives the id under which the service keeps the document. */
  async uploadPhotoId({ type, picture, base64, barcode }: PhotoIdUpload) {
    const reply = this.client.request({
      method: 'post',
      path: `${this.baseUrl}/v2/customer-verifications/identity/document-upload`,
      data: {
        file: `data:image/jpeg;base64,${base64}`,
        type: mapDocumentsTypeToServer(type),
        side: picture,
        ...(barcode && { barcode: JSON.stringify(barcode) }),
      },
      timeout: UPLOAD_TIMEOUT,
    });
    const { documentId } = await read(reply, upload);
    return documentId;
  }
}
