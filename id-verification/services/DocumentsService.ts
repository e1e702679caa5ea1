import {
  type DocumentsTypes,
  DocumentsTypesCollection,
  mapDocumentsTypesToClient,
  mapDocumentsTypeToServer,
  type Pictures,
} from '../documents/documentsTypes';
import {
  type IdVerificationHttpClient,
  readBody,
  UPLOAD_TIMEOUT,
} from './IdVerificationHttpClient';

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
    const list = response.getRawData();
    if (!Array.isArray(list)) throw new Error('The document types are no list.');
    return mapDocumentsTypesToClient(list);
  }

  /** Gives the id under which the service keeps the document. */
  async uploadPhotoId({ type, picture, base64, barcode }: PhotoIdUpload) {
    const response = await this.client.request({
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
    return readBody(response, UploadReply).documentId;
  }
}

class UploadReply {
  documentId = '';
}
