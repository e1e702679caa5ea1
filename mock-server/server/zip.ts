import { crc32 } from 'node:zlib';

const DOS_DAY = (1 << 5) | 1;
/** Names are UTF-8. */
const FLAGS = 0x0800;

/** An archive that stores its files as they are. */
export function makeZip(files: { name: string; content: Buffer }[]): Buffer {
  const bodies: Buffer[] = [];
  const entries: Buffer[] = [];
  let place = 0;
  for (const { name, content } of files) {
    const title = Buffer.from(name);
    // What a file's own header and its entry in the table have in common.
    const shared = Buffer.alloc(26);
    shared.writeUInt16LE(20, 0);
    shared.writeUInt16LE(FLAGS, 2);
    shared.writeUInt16LE(DOS_DAY, 8);
    shared.writeUInt32LE(crc32(content), 10);
    shared.writeUInt32LE(content.length, 14);
    shared.writeUInt32LE(content.length, 18);
    shared.writeUInt16LE(title.length, 22);

    const body = Buffer.concat([Buffer.from('PK\x03\x04'), shared, title, content]);
    const rest = Buffer.alloc(14);
    rest.writeUInt32LE(place, 10);
    entries.push(Buffer.concat([Buffer.from('PK\x01\x02\x14\x00', 'latin1'), shared, rest, title]));
    bodies.push(body);
    place += body.length;
  }
  const table = Buffer.concat(entries);
  const end = Buffer.alloc(22);
  end.write('PK\x05\x06', 'latin1');
  end.writeUInt16LE(files.length, 8);
  end.writeUInt16LE(files.length, 10);
  end.writeUInt32LE(table.length, 12);
  end.writeUInt32LE(place, 16);
  return Buffer.concat([...bodies, table, end]);
}
