import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

/** Brotli's highest level, 11, would take twice as long and save two percent. */
const QUALITY = { [constants.BROTLI_PARAM_QUALITY]: 10 };

const toBrotli = promisify(brotliCompress);
const toGzip = promisify(gzip);

const isFresh = (file, made) => existsSync(made) && statSync(made).mtimeMs >= statSync(file).mtimeMs;

async function compressFile(file) {
  const content = readFileSync(file);
  if (content.length < 1024) return;
  const params = { ...QUALITY, [constants.BROTLI_PARAM_SIZE_HINT]: content.length };
  const [small, older] = await Promise.all([toBrotli(content, { params }), toGzip(content)]);
  writeFileSync(`${file}.br`, small);
  writeFileSync(`${file}.gz`, older);
}

/** Writes a compressed copy beside each text file, so that the server needn't compress it at every request. */
export async function compress(folder) {
  const files = readdirSync(folder, { withFileTypes: true, recursive: true })
    .filter(entry => entry.isFile() && /\.(js|css|html|svg|json|ttf)$/.test(entry.name))
    .map(entry => path.join(entry.parentPath, entry.name))
    .filter(file => !isFresh(file, `${file}.gz`));
  await Promise.all(files.map(compressFile));
}
