import { fetch } from 'expo/fetch';
import { Directory, File, FileMode, Paths } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';
import { shareAsync } from 'expo-sharing';
import { IS_ANDROID } from '../os/os';
import type { DownloadRequest, LocalFile } from '.';
import { BEGINNING, checkBeginning, typeOf } from './names';

const READ_LEAVE = 1;

export async function save({
  url,
  method = 'GET',
  headers,
  body,
  folder,
  name,
  signal,
}: Omit<DownloadRequest, 'timeout'>): Promise<{ status: number; file?: LocalFile }> {
  const response = await fetch(url, { method, headers, body, signal });
  if (response.status !== 200 || !response.body) return { status: response.status };

  const place = new Directory(Paths.document, folder);
  place.create({ intermediates: true, idempotent: true });
  const draft = new File(place, `${name}.part`);
  try {
    draft.create({ overwrite: true });
    await response.body.pipeTo(draft.writableStream());
    checkBeginning(name, readBeginning(draft));
    const file = new File(place, name);
    await draft.move(file, { overwrite: true });
    return { status: 200, file: { uri: file.uri, name, type: typeOf(name) } };
  } catch (error) {
    await removeFile(draft);
    throw error;
  }
}

function readBeginning(file: File) {
  const handle = file.open(FileMode.ReadOnly);
  try {
    return handle.readBytesSync(BEGINNING);
  } finally {
    handle.close();
  }
}

export async function appendFile(form: FormData, part: string, { uri, name, type }: LocalFile) {
  form.append(part, { uri, name, type });
}

export async function viewFile({ uri, type }: LocalFile) {
  const file = new File(uri);
  if (!IS_ANDROID) return file.preview();
  await startActivityAsync('android.intent.action.VIEW', {
    data: file.contentUri,
    type,
    flags: READ_LEAVE,
  });
}

export const shareFile = ({ uri, type }: LocalFile) => shareAsync(uri, { mimeType: type });

export async function removeFile({ uri }: { uri: string }) {
  const file = new File(uri);
  if (file.exists) file.delete();
}

export async function emptyFolder(name: string) {
  const folder = new Directory(Paths.document, name);
  if (folder.exists) folder.delete();
}
