import { getTaxSlipArchivedDocuments, getTaxSlipPdfDocument } from '../data/api';
import { type DrawerCallbacks, useDocumentsHandler } from './useDocumentsHandler';

type Pdf = { id: string; fileName: string; accountNumber?: string; name: string; year: number };
type Archive = { fileName: string; accountNumber?: string; year: number };

export function useTaxSlipsDocumentsHandler(callbacks: DrawerCallbacks) {
  const { run, ...handler } = useDocumentsHandler(callbacks);
  const runPdf = ({ id, ...pdf }: Pdf, isPreview: boolean) =>
    run({
      key: id,
      isPreview,
      start: (authToken) => getTaxSlipPdfDocument({ ...pdf, authToken }),
    });
  return {
    ...handler,
    onPreviewPdfDocument: (pdf: Pdf) => runPdf(pdf, true),
    onDownloadPdfDocument: (pdf: Pdf) => runPdf(pdf, false),
    onDownloadArchivedDocuments: (archive: Archive) =>
      run({
        key: archive.fileName,
        start: (authToken) => getTaxSlipArchivedDocuments({ ...archive, authToken }),
      }),
  };
}
