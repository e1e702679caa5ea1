import { download, emptyFolder, viewFile } from '@tolvar/platform/files';
import { onSignedOut } from '../session/session';

/** Emptied at each start and when a client signs out. */
export const VIEWER_FOLDER = 'viewer';

const viewer = {
  async openFileByUrl(url: string, { displayName }: { displayName: string }) {
    await viewFile(
      await download({ url, folder: VIEWER_FOLDER, name: displayName, timeout: 30_000 }),
    );
  },
};

/** Called at the start too: the last client may have closed the app without signing out. */
export const forgetViewedFiles = () => void emptyFolder(VIEWER_FOLDER).catch(() => undefined);
onSignedOut(forgetViewedFiles);

export const useFileViewer = () => viewer;
