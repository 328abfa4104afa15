import { takeTurns } from './takeTurns';

/** A4 in points, and the pixels for each point: 200 dots an inch are enough for home printers. */
const [WIDTH, HEIGHT] = [595, 842];
const SHARPNESS = 200 / 72;

/** Draws two pages at a time at most: each takes 120 MB and a processor. */
const drawInTurn = takeTurns(2);
const KEPT = 30;
/** The last pages by their svg, oldest first. Parents open a page again, and browsers ask for it twice. */
const pages = new Map<string, Promise<Buffer>>();

/** Prints a drawing on a page of its own: one picture in a PDF file, which every printer and reader takes. */
export function toPdf(svg: string): Promise<Buffer> {
  const known = pages.get(svg);
  if (known) return known;
  const page = drawInTurn(() => print(svg));
  pages.set(svg, page);
  page.catch(() => pages.delete(svg));
  if (pages.size > KEPT) pages.delete(pages.keys().next().value!);
  return page;
}

async function print(svg: string): Promise<Buffer> {
  const isWide = / viewBox="0 0 842 595"/.test(svg);
  const [width, height] = isWide ? [HEIGHT, WIDTH] : [WIDTH, HEIGHT];
  const { default: sharp } = await import('sharp');
  const { data, info } = await sharp(Buffer.from(svg), { density: 72 * SHARPNESS })
    .flatten({ background: '#FFFFFF' })
    .jpeg({ quality: 88 })
    .toBuffer({ resolveWithObject: true });

  const content = `q ${width} 0 0 ${height} 0 0 cm /Page Do Q`;
  const objects: (string | Buffer)[][] = [
    ['<< /Type /Catalog /Pages 2 0 R >>'],
    ['<< /Type /Pages /Kids [3 0 R] /Count 1 >>'],
    [
      `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${width} ${height}]`,
      ' /Resources << /XObject << /Page 5 0 R >> >> /Contents 4 0 R >>',
    ],
    [`<< /Length ${content.length} >>\nstream\n${content}\nendstream`],
    [
      `<< /Type /XObject /Subtype /Image /Width ${info.width} /Height ${info.height} /ColorSpace /DeviceRGB`,
      ` /BitsPerComponent 8 /Filter /DCTDecode /Length ${data.length} >>\nstream\n`,
      data,
      '\nendstream',
    ],
  ];

  const parts: Buffer[] = [Buffer.from('%PDF-1.4\n')];
  let size = parts[0].length;
  const add = (part: string | Buffer) => {
    const bytes = Buffer.from(part as string);
    parts.push(bytes);
    size += bytes.length;
  };
  const places = objects.map((object, index) => {
    const place = size;
    add(`${index + 1} 0 obj\n`);
    for (const part of object) add(part);
    add('\nendobj\n');
    return place;
  });
  const table = size;
  const lines = places.map(place => `${String(place).padStart(10, '0')} 00000 n \n`);
  add(`xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${lines.join('')}`);
  add(`trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${table}\n%%EOF\n`);
  return Buffer.concat(parts);
}
