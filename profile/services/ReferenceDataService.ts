import type { HttpClient } from '@tolvar/app';
import { read } from '@tolvar/common-kit/requests';
import { type AddressReply, addresses } from './replies';

const toSuggestion = (address: AddressReply) => ({
  addressLine: address.address_line,
  streetName: address.street_name,
  streetNumber: address.street_number,
  streetType: address.street_type_abbreviation,
  streetDirection: address.street_direction,
  postalCode: address.postal_code,
  countryCode: address.country_code,
  province: address.province_abbreviation,
  city: address.city,
  unitNumber: address.unit_number,
});

export type SearchReferenceData = ReturnType<typeof toSuggestion>;

// "P.O. Box 12", "PO BOX 12", "Post Office Box 12", even with a zero for the letter.
const POST_OFFICE_BOX = /\bP(ost|ostal)?([ .]*(O|0)(ffice)?)?([ .]*Box)\b/i;

export class ReferenceDataCollection {
  readonly data: readonly SearchReferenceData[];

  constructor(data: readonly SearchReferenceData[]) {
    this.data = data;
  }

  /** Nobody lives in a post-office box. */
  toAddressSerchComponent() {
    return this.data.filter(({ addressLine }) => !POST_OFFICE_BOX.test(addressLine));
  }
}

type AddressesRequest = {
  address: { addressLine: string; countryCode: string };
  limit: number;
};

/** Finds addresses while the client types. */
export class ReferenceDataService {
  private readonly httpClient: HttpClient;

  constructor(httpClient: HttpClient) {
    this.httpClient = httpClient;
  }

  async getAddresses({ address, limit }: AddressesRequest) {
    const reply = this.httpClient.request({
      method: 'post',
      path: '/v2/reference-data/addresses/search',
      data: {
        address: { address_line: address.addressLine, country_code: address.countryCode },
        limit,
      },
    });
    return new ReferenceDataCollection((await read(reply, addresses)).map(toSuggestion));
  }
}
