import fs from 'node:fs';

/**
 * Writes a file that will be kept: whole or not at all, even if the disk is full or somebody else is reading it. What has
 * not changed is left alone: a page that the development server shows would begin anew.
 */
export function writeWhole(file: string, content: string | Uint8Array): void {
  if (fs.existsSync(file) && fs.readFileSync(file).equals(Buffer.from(content))) return;
  const draft = `${file}.${process.pid}`;
  try {
    fs.writeFileSync(draft, content);
    fs.renameSync(draft, file);
  } finally {
    fs.rmSync(draft, { force: true });
  }
}
