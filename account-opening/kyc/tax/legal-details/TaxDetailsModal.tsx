import type { ComponentProps } from 'react';
import { LOCALES, t } from '../../../locales/keys';
import { DetailsModal } from '../../components/DetailsModal';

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
