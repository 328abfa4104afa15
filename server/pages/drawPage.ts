import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { lettering } from '../../art/ink';
import { PALETTE } from '../../art/style';
import { toPdf } from '../documents/toPdf';

/** The app's fonts. The page contains them, so that it loads no further file. */
const FACES = [
  [400, 'regular'],
  [700, 'bold'],
].map(([weight, name]) => {
  const file = readFileSync(join(__dirname, `../../src/shared/fonts/nunito-${name}.woff2`), 'base64');
  return `@font-face { font-family: Nunito; font-weight: ${weight}; src: url(data:font/woff2;base64,${file}) }`;
});

export function drawPage(title: string, parts: readonly string[], locale = 'en'): string {
  return `<!doctype html>
<html lang="${locale}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>
  ${FACES.join('\n  ')}
  body { margin: 0; min-height: 100vh; box-sizing: border-box; padding: 32px 24px; display: grid; place-content: center;
    justify-items: center; text-align: center; font: 400 clamp(18px, 3vmin, 26px)/1.4 Nunito, system-ui, sans-serif; color: ${PALETTE.ink};
    background: #f4f1fd }
  h1 { margin: 0 0 16px; font-size: 1.7em }
  img { width: 9em; height: 9em }
  p { margin: 4px 0; max-width: 30em }
</style>
<h1>${title}</h1>
${parts.join('\n')}
</html>`;
}

export function drawDocument(title: string, lines: readonly string[]): Promise<Buffer> {
  const body = lines.map((line, index) => lettering(line, 297, 170 + index * 34, 18, PALETTE.ink, 'regular'));
  return toPdf(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 595 842" width="595" height="842">${lettering(title, 297, 100, 36, PALETTE.violet)}${body.join('')}</svg>`,
  );
}
