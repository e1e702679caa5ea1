import type { TextKey } from '@tolvar/common-kit/translation';
import { type AffiliationRecord, updateAffiliations, useProfileContext } from '@tolvar/profile';
import {
  AffiliationBrokerExchange,
  type AffiliationBrokerExchangeHandle,
} from '@tolvar/profile/sections';
import { type ComponentProps, useRef } from 'react';
import { LOCALES, t } from '../../../locales/keys';
import { DetailsModal } from '../../components/DetailsModal';
import { useKycProfileContext } from '../../context';
import { useAsyncKycState } from '../../hooks';
import { LegalField } from '../legal/fields';
import { getIds } from './getIds';

const texts = LOCALES.accountDetails.affiliationBroker;
const spouseTexts = LOCALES.accountDetails.affiliationSpouseBroker;

export const AFFILIATION_BROKER_INFO = getIds('affiliation-broker');
export const AFFILIATION_SPOUSE_BROKER_INFO = getIds('affiliation-spouse-broker');

export const EmploymentAffiliationDetails = () => (
  <AffiliationDetails
    field={LegalField.EmploymentAffiliation}
    ids={AFFILIATION_BROKER_INFO}
    texts={texts}
  />
);

export function EmploymentSpouseAffiliationDetails() {
  return (
    <AffiliationDetails
      field={LegalField.EmploymentSpouseAffiliation}
      ids={AFFILIATION_SPOUSE_BROKER_INFO}
      texts={spouseTexts}
      description={t(spouseTexts.description)}
      tellUsMoreDescriptions={t(spouseTexts.tellUsMoreDescriptions)}
      customErrors={{
        affiliationFirmNameRequired: t(spouseTexts.errors.affiliationFirmNameRequired),
        affiliationExchangeIDRequired: t(spouseTexts.errors.affiliationExchangeIDRequired),
      }}
    />
  );
}

type Props = Pick<
  ComponentProps<typeof AffiliationBrokerExchange>,
  'description' | 'tellUsMoreDescriptions' | 'customErrors'
> & {
  field: 'employmentAffiliation' | 'employmentSpouseAffiliation';
  ids: ReturnType<typeof getIds>;
  texts: Record<'title' | 'save', TextKey>;
};

function AffiliationDetails({ field, ids, texts: { title, save }, ...questions }: Props) {
  const { employmentProfileService } = useProfileContext();
  const { enqueue } = useKycProfileContext();
  const section = useRef<AffiliationBrokerExchangeHandle>(null);
  const { state, isLoading } = useAsyncKycState(
    () => employmentProfileService.getEmployer(),
    (answer): AffiliationRecord | undefined => answer?.profile[field] ?? undefined,
  );
  const [record, setRecord] = state;

  async function handleSubmit() {
    if (isLoading || section.current?.validateFields().hasError) return false;
    await enqueue(() => updateAffiliations(employmentProfileService, { [field]: record }));
    return true;
  }

  return (
    <DetailsModal
      ids={ids}
      title={t(title)}
      saveTitle={t(save)}
      isLoading={isLoading}
      onSave={handleSubmit}
    >
      <AffiliationBrokerExchange
        {...questions}
        ref={section}
        values={{ ...record, isAffiliated: record?.isAffiliated ?? true }}
        onChange={setRecord}
      />
    </DetailsModal>
  );
}
