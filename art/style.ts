/**
 * What makes all our drawings one family: the colours, the line round things and the light from the top left.
 * Sizes are for a drawing in a box of 100 by 100.
 */
export const PALETTE = {
  ink: '#4A3F6F',
  white: '#FFFFFF',
  cream: '#FFF3DC',
  red: '#FB6467',
  orange: '#FF9A4D',
  yellow: '#FFCF3F',
  lime: '#A6DB4E',
  green: '#4FC47A',
  teal: '#35C2B5',
  sky: '#6FCBF7',
  blue: '#4E8DF2',
  violet: '#9A7CF0',
  pink: '#FF92BE',
  brown: '#B27A50',
  grey: '#BCC6DA',
  night: '#2E3A74',
} as const;

/** Visible width of the line round a thing. */
export const LINE = 3.2;

interface Lch {
  l: number;
  c: number;
  h: number;
}

const toLinear = (v: number) => (v <= 0.04045 ? v / 12.92 : ((v + 0.055) / 1.055) ** 2.4);
const toGamma = (v: number) => (v <= 0.0031308 ? v * 12.92 : 1.055 * v ** (1 / 2.4) - 0.055);

/** Lightness 0..1, chroma 0..0.4 and hue in degrees, as the eye judges them (OKLCH). */
export function toLch(hex: string): Lch {
  const full = hex.length === 4 ? hex.replace(/[0-9a-f]/gi, '$&$&') : hex;
  const [r, g, b] = [1, 3, 5].map(at => toLinear(Number.parseInt(full.slice(at, at + 2), 16) / 255));
  const l = Math.cbrt(0.4122214708 * r + 0.5363325363 * g + 0.0514459929 * b);
  const m = Math.cbrt(0.2119034982 * r + 0.6806995451 * g + 0.1073969566 * b);
  const s = Math.cbrt(0.0883024619 * r + 0.2817188376 * g + 0.6299787005 * b);
  const a = 1.9779984951 * l - 2.428592205 * m + 0.4505937099 * s;
  const b2 = 0.0259040371 * l + 0.7827717662 * m - 0.808675766 * s;
  return {
    l: 0.2104542553 * l + 0.793617785 * m - 0.0040720468 * s,
    c: Math.hypot(a, b2),
    h: ((Math.atan2(b2, a) * 180) / Math.PI + 360) % 360,
  };
}

export function toHex({ l, c, h }: Lch): string {
  const a = c * Math.cos((h * Math.PI) / 180);
  const b = c * Math.sin((h * Math.PI) / 180);
  const l3 = (l + 0.3963377774 * a + 0.2158037573 * b) ** 3;
  const m3 = (l - 0.1055613458 * a - 0.0638541728 * b) ** 3;
  const s3 = (l - 0.0894841775 * a - 1.291485548 * b) ** 3;
  const channels = [
    4.0767416621 * l3 - 3.3077115913 * m3 + 0.2309699292 * s3,
    -1.2684380046 * l3 + 2.6097574011 * m3 - 0.3413193965 * s3,
    -0.0041960863 * l3 - 0.7034186147 * m3 + 1.707614701 * s3,
  ];
  return `#${channels
    .map(v =>
      Math.round(Math.min(1, Math.max(0, toGamma(Math.max(0, v)))) * 255)
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;
}

/** The same colour in light (amount above 0, up to 1) or in shade (below 0). */
export function shade(hex: string, amount: number): string {
  const { l, c, h } = toLch(hex);
  return amount > 0
    ? toHex({ l: l + (0.985 - l) * amount, c: c * (1 - amount * 0.75), h })
    : toHex({ l: l * (1 + amount * 0.55), c: c * (1 + amount * 0.1), h: h + amount * 12 });
}
