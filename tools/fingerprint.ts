/** Tells contents apart, on every machine alike. */
import { createHash } from 'node:crypto';
import fs from 'node:fs';

export function fingerprint(...contents: (string | Uint8Array)[]): string {
  const hash = createHash('sha256');
  for (const content of contents) hash.update(content);
  return hash.digest('hex');
}

/** For the fingerprint of what is made with this package: another version may make something else of the same. */
export const versionOf = (name: string) => fs.readFileSync(`node_modules/${name}/package.json`);
