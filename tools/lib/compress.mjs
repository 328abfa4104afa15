import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { brotliCompressSync, constants, gzipSync } from 'node:zlib';

const isFresh = (file, made) => existsSync(made) && statSync(made).mtimeMs >= statSync(file).mtimeMs;

/** Texts travel compressed; done once here, not at every request. */
export function compress(folder) {
  for (const entry of readdirSync(folder, { withFileTypes: true, recursive: true })) {
    if (!entry.isFile() || !/\.(js|css|html|svg|json|ttf)$/.test(entry.name)) continue;
    const file = path.join(entry.parentPath, entry.name);
    if (isFresh(file, `${file}.gz`)) continue;
    const content = readFileSync(file);
    if (content.length < 1024) continue;
    const size = { [constants.BROTLI_PARAM_SIZE_HINT]: content.length, [constants.BROTLI_PARAM_QUALITY]: 9 };
    writeFileSync(`${file}.br`, brotliCompressSync(content, { params: size }));
    writeFileSync(`${file}.gz`, gzipSync(content));
  }
}
