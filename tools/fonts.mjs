/**
 * Writes the app's faces into `src/shared/fonts/`: `.ttf` for phones, `.woff2` for browsers. Nunito keeps its Latin and
 * Cyrillic letters, Noto Sans SC the common Chinese characters and whatever the Chinese texts use. Certificates get a
 * face with the characters of names, too (`art/fonts/`). Run by hand: `node tools/fonts.mjs`. The full fonts are
 * fetched from the package registry into a temporary folder.
 */
import { mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { run } from './lib/run.mjs';

const ROOT = join(dirname(fileURLToPath(import.meta.url)), '..');
const TARGET = join(ROOT, 'src/shared/fonts');
const PACKAGES = ['subset-font@2.9.0', '@expo-google-fonts/nunito@0.4.2', '@expo-google-fonts/noto-sans-sc@0.4.3'];
const WEIGHTS = { regular: '400Regular', bold: '800ExtraBold', black: '900Black' };

const range = (from, to) => String.fromCodePoint(...Array.from({ length: to - from + 1 }, (_, i) => from + i));

const LETTERS = [
  range(0x20, 0x7e),
  range(0xa0, 0x17f),
  range(0x218, 0x21b),
  range(0x400, 0x45f),
  'ҐґẞəƏ',
  range(0x2010, 0x2027),
  '•…‰‹›€₽₴№™−×÷≈≠≤≥←↑→↓',
].join('');

/** Characters of the Chinese standard, by rows of its table: the 3,755 common ones come first. */
function chineseRows(from, to) {
  const decoder = new TextDecoder('gb2312');
  const bytes = [];
  for (let row = from; row <= to; row += 1) for (let cell = 0xa1; cell <= 0xfe; cell += 1) bytes.push(row, cell);
  return decoder.decode(Uint8Array.from(bytes));
}

/** Everything that the app and its server say in Chinese. */
function chineseTexts() {
  const tables = join(ROOT, 'src/translations/zh-cn');
  const files = readdirSync(tables).map(file => join(tables, file));
  files.push(join(ROOT, 'server/puzzles/questions/zh-cn.ts'), join(ROOT, 'server/texts/phrases.ts'));
  return files.map(file => readFileSync(file, 'utf8')).join('');
}

const packages = mkdtempSync(join(tmpdir(), 'fonts-'));
try {
  await run('npm', ['install', '--prefix', packages, '--no-audit', '--no-fund', ...PACKAGES], { show: true });
  const subsetFont = createRequire(join(packages, 'index.js'))('subset-font');
  const readFull = (name, face, folder) =>
    readFileSync(join(packages, 'node_modules/@expo-google-fonts', name, folder, `${face}_${folder}.ttf`));
  const chinese = LETTERS + range(0x3000, 0x301f) + range(0xff01, 0xff5e) + chineseRows(0xb0, 0xd7) + chineseTexts();
  const fonts = [
    { name: 'nunito', face: 'Nunito', letters: LETTERS },
    { name: 'noto-sans-sc', face: 'NotoSansSC', letters: chinese },
  ];
  for (const { name, face, letters } of fonts) {
    for (const [weight, folder] of Object.entries(WEIGHTS)) {
      const full = readFull(name, face, folder);
      for (const [ending, targetFormat] of [
        ['ttf', 'truetype'],
        ['woff2', 'woff2'],
      ]) {
        const font = await subsetFont(full, letters, { targetFormat });
        writeFileSync(join(TARGET, `${name}-${weight}.${ending}`), font);
      }
    }
  }
  const full = readFull('noto-sans-sc', 'NotoSansSC', WEIGHTS.black);
  const font = await subsetFont(full, chinese + chineseRows(0xd8, 0xf7), { targetFormat: 'truetype' });
  writeFileSync(join(ROOT, 'art/fonts/noto-sans-sc-black.ttf'), font);
} finally {
  rmSync(packages, { recursive: true, force: true });
}
