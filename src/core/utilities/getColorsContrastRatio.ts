type Channels = [red: number, green: number, blue: number];

const WHITE: Channels = [255, 255, 255];

function parseColor(color: string): Channels {
  const digits = color.match(/^#?([\da-f]{3}|[\da-f]{6})$/i)?.[1];
  if (!digits) return WHITE;
  const pairs = digits.length === 3 ? [...digits].map(digit => digit + digit) : digits.match(/../g)!;
  return pairs.map(pair => Number.parseInt(pair, 16)) as Channels;
}

function getLuminance(color: string): number {
  const [red, green, blue] = parseColor(color).map(channel => {
    const part = channel / 255;
    return part <= 0.03928 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

/** 1 for equally light colours, down to 1/21 for black on white. */
export function getColorsContrastRatio(color: string, other: string): number {
  const [darker, lighter] = [getLuminance(color), getLuminance(other)].sort((a, b) => a - b);
  return (darker + 0.05) / (lighter + 0.05);
}
