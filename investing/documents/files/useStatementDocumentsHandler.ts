import { getStatementArchivedDocuments, getStatementPdfDocument } from '../data/api';
import { type DrawerCallbacks, useDocumentsHandler } from './useDocumentsHandler';

type Pdf = { id: string; fileName: string };
type Archive = { documentUuids: string[]; fileName: string };

export function useStatementDocumentsHandler(callbacks: DrawerCallbacks) {
  const { run, ...handler } = useDocumentsHandler(callbacks);
  const runPdf = (pdf: Pdf, isPreview: boolean) =>
    run({
      key: pdf.id,
      isPreview,
      start: (authToken) => getStatementPdfDocument({ ...pdf, authToken }),
    });
  return {
    ...handler,
    onPreviewPdfDocument: (pdf: Pdf) => runPdf(pdf, true),
    onDownloadPdfDocument: (pdf: Pdf) => runPdf(pdf, false),
    onDownloadArchivedDocuments: (archive: Archive) =>
      run({
        key: archive.documentUuids.join('_'),
        start: (authToken) => getStatementArchivedDocuments({ ...archive, authToken }),
      }),
  };
}
