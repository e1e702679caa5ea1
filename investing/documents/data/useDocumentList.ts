import { useFetch, useMount } from '@tolvar/common-kit';
import { useState } from 'react';
import {
  DOCUMENTS_BEING_PROCESSED_CODE,
  type DocumentsQuery,
  type DocumentsReply,
  getStatements,
  getTaxSlips,
} from './api';
import { getDocumentsWithRetry } from './polling';

function useDocumentList<Accounts>(
  getDocuments: (query?: DocumentsQuery) => Promise<DocumentsReply<Accounts>>,
  query?: DocumentsQuery,
) {
  const [{ fetchOrRetry, cancelFetch }] = useState(() => getDocumentsWithRetry(getDocuments));
  const [response, fetch] = useFetch(fetchOrRetry);
  useMount(() => {
    void fetch(query);
    return cancelFetch;
  });
  const isDocumentsProcessing = response.data?.status === DOCUMENTS_BEING_PROCESSED_CODE;
  const showError = !response.isLoading && (!!response.error || isDocumentsProcessing);
  return { response, fetch, cancelFetch, isDocumentsProcessing, showError };
}

export function useFetchStatements(query: DocumentsQuery) {
  const { fetch: fetchStatements, ...list } = useDocumentList(getStatements, query);
  return { ...list, fetchStatements };
}

/** Of all years at once. */
export function useFetchTaxSlips() {
  const { fetch: fetchTaxSlips, ...list } = useDocumentList(getTaxSlips);
  return { ...list, fetchTaxSlips };
}
