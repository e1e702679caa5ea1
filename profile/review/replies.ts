import { listOf } from '@tolvar/common-kit/requests';
import { fallback, object, picklist, string } from 'valibot';
import { KYCStatus, Section } from './model';

const kycStatus = fallback(picklist(Object.values(KYCStatus)), KYCStatus.Unknown);

export const profileStatus = object({ kycStatus, kycLastUpdateDate: fallback(string(), '') });

export const sectionStatuses = listOf(
  object({ section: picklist(Object.values(Section)), kycStatus }),
);
