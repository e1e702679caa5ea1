import { isSaved } from '@tolvar/profile/sections';
import type { ComponentProps } from 'react';
import { LOCALES, t } from '../../../locales/keys';
import { DetailsModal } from '../../components/DetailsModal';
import { useKycProfileContext } from '../../context';

const texts = LOCALES.accountDetails.taxLegalQuestions;

/** The parts of a step. */
export const getIds = (name: string) => ({
  CONTAINER: `${name}-details-container`,
  TITLE: `${name}-details-title`,
  BUTTON: `${name}-details-button`,
  LOADING: `${name}-details-loading`,
});

export function TaxDetailsModal(
  props: Omit<ComponentProps<typeof DetailsModal>, 'title' | 'saveTitle'>,
) {
  return <DetailsModal {...props} title={t(texts.detailsTitle)} saveTitle={t(texts.save)} />;
}

/** Has a section save itself, and answers whether it did. The modal tells of a failure. */
export function useSaveDetails() {
  const { enqueue } = useKycProfileContext();
  return async (submit: () => Promise<Parameters<typeof isSaved>[0]>) => {
    const result = await enqueue(submit);
    if (result?.apiError) throw result.failure;
    return isSaved(result);
  };
}
