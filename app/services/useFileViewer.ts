import { download, emptyFolder, viewFile } from '@tolvar/platform/files';
import { onSignedOut } from '../session/session';

const FOLDER = 'viewer';

const viewer = {
  async openFileByUrl(url: string, { displayName }: { displayName: string }) {
    await viewFile(await download({ url, folder: FOLDER, name: displayName, timeout: 30_000 }));
  },
};

onSignedOut(() => void emptyFolder(FOLDER).catch(() => undefined));

export const useFileViewer = () => viewer;
