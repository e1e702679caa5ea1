import { download, viewFile } from '@tolvar/platform/files';

const viewer = {
  async openFileByUrl(url: string, { displayName }: { displayName: string }) {
    await viewFile(await download({ url, folder: 'viewer', name: displayName, timeout: 30_000 }));
  },
};

export const useFileViewer = () => viewer;
