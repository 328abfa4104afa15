/*
 * Makes the list of flag pictures, each code once at 24 and once at 30 pixels. The code picks the
 * drawing, read from the `flag-icons` package as the module loads, while the two code lists decide
 * how the file name is spelled. Three sets then choose between webp and png, so a new code needs a
 * place in one list and, for webp, in a set.
 */
import { readFileSync } from 'node:fs';
import { box, inked } from '../../../art/ink';
import { motif } from '../../../art/scenery';
import type { Picture } from '../picture';

const FOLDER = 'src/shared/images/flags';
const UNDERSCORED =
  'by ca cr default eu il kz other ru ua us ae az de es ge it jp kg md pl uz cz am cy fi lv tr gb au nz'.split(' ');
const DASHED = 'tj fr se rs vn my eg br at in ch tm mx ar sg id ie sa ro al th ir pa lt sk si be gr zh'.split(' ');

/** The file's code where it isn't the country's own. */
const COUNTRY: Record<string, string> = { zh: 'cn' };
/**
 * Codes that are webp in both sizes; the next two sets add to it for one size. So `eg` is webp at
 * 24 and png at 30, and `uz` the other way round.
 */
const WEBP = new Set('by eu il kz other us kg cy au nz my br sa al ir sk si'.split(' '));
const WEBP_24_ONLY = new Set('cz gb tj eg tm ar sg'.split(' '));
const WEBP_30_ONLY = new Set(['uz']);

function flag(code: string): string {
  // These two stand for no country, so there is no flag to read and a globe takes its place.
  if (code === 'other' || code === 'default') return motif('earth', 2, 2, 96);
  // `zh` reads `cn.svg`, yet its picture is still named `flag-zh-24`.
  const svg = readFileSync(require.resolve(`flag-icons/flags/4x3/${COUNTRY[code] ?? code}.svg`), 'utf8');
  const [, attributes, content] = /<svg([^>]*)>([\s\S]*)<\/svg>/.exec(svg) ?? [];
  const view = /viewBox="([^"]*)"/.exec(attributes)?.[1];
  const shape = box(4, 17, 92, 66, 12, '#fff');
  // The flag's frame is a little larger than the rounded cloth on each side, and `slice` fills it
  // fully, cutting off what doesn't fit. With `meet` instead, white gaps could show at the edges.
  return `${inked(shape, 3)}<clipPath id="cloth">${shape}</clipPath><g clip-path="url(#cloth)"><svg x="3" y="15.500" width="94" height="70" viewBox="${view}" preserveAspectRatio="xMidYMid slice">${content}</svg></g>`;
}

export const flags: Picture[] = [24, 30].flatMap(size =>
  [
    ...UNDERSCORED.map(code => [code, `flag_${code}_${size}`]),
    ...DASHED.map(code => [code, `flag-${code}-${size}`]),
  ].map(([code, name]) => {
    const webp = WEBP.has(code) || (size === 24 ? WEBP_24_ONLY.has(code) : WEBP_30_ONLY.has(code));
    return {
      file: `${FOLDER}/${name}@opt.${webp ? 'webp' : 'png'}`,
      width: size,
      height: size,
      art: `<g transform="scale(${size / 100})">${flag(code)}</g>`,
    };
  }),
);
