import { createHash } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { FastifyReply } from 'fastify';
import { Type } from 'typebox';
import { LOCALES } from '../../contract/locales';
import { PICTURE_HEIGHTS } from '../../contract/pictureHeights';
import { TRACING_CLIPS } from '../../contract/rewardClips';
import type { Service } from '../Backend';
import { takeTurns } from '../documents/takeTurns';
import { drawPreview, WORKSHEETS } from '../documents/worksheets';
import { HttpError, notFound } from '../http/HttpError';
import { drawPicture as drawPuzzlePicture, getProblem, joinReason } from '../puzzles';
import { getSceneProblem } from '../training/sceneProblems';
import { drawPicture } from './drawings';
import { PictureFolder } from './PictureFolder';

/** Drawings made by hand. They take the place of those that the backend would draw under the same name. */
const FILES = join(__dirname, 'files');
const VOICES: Record<string, string> = {
  puzzles: join(__dirname, '../puzzles/voices'),
  scenes: join(__dirname, '../training/voices'),
};
/** Clips of the logic course. */
const CLIPS = join(__dirname, 'clips');
/** Clips of the tracing games. They are files of the app, which the backend sends to devices that ask for them. */
const PACKED_CLIPS = join(__dirname, '../../src/modules/cabinet-traces/assets/animations');
const AN_HOUR = 'public, max-age=3600';
const FOR_EVER = { cacheControl: true, immutable: true, maxAge: '365d' };
const HEIGHTS = new Set(PICTURE_HEIGHTS.flatMap(height => [height, 2 * height, 3 * height]));

function findSvg(path: string): string | null {
  if (!/^[\w-]+(\/[\w-]+)*$/.test(path)) return null;
  const file = join(FILES, `${path}.svg`);
  if (existsSync(file)) return readFileSync(file, 'utf8');
  const [, worksheet] = /^worksheets\/(\d+)$/.exec(path) ?? [];
  if (worksheet) {
    const found = WORKSHEETS.find(({ id }) => id === Number(worksheet));
    return found ? drawPreview(found) : null;
  }
  return path.startsWith('puzzles/') ? drawPuzzlePicture(path.slice('puzzles/'.length)) : drawPicture(path);
}

/** Draws two pictures at a time at most: more would take all of Node's threads, and files would have to wait. */
const drawInTurn = takeTurns(2);

async function toPng(svg: string, height: number): Promise<Buffer> {
  const { default: sharp } = await import('sharp');
  const drawn = Number(/ viewBox="[\d.]+ [\d.]+ [\d.]+ ([\d.]+)"/.exec(svg)?.[1] ?? 100);
  // Drawn at its final size: scaling afterwards would blur it.
  return (
    sharp(Buffer.from(svg), { density: Math.min(2400, Math.max(36, (72 * height) / drawn)) })
      .resize({ height })
      // Flat drawings need few colours: a third of the bytes.
      .png({ quality: 90 })
      .toBuffer()
  );
}

/** The path of one of our svg pictures without its ending, as `findSvg` takes it. */
function findOwnPath(source: string, host: string): string | undefined {
  try {
    const url = new URL(decodeURIComponent(source), `http://${host}`);
    return url.host === host ? /^\/media\/(.*)\.svg$/.exec(url.pathname)?.[1] : undefined;
  } catch {
    // `source` is no address.
    return undefined;
  }
}

const svgAnswer = (reply: FastifyReply, svg: string | null) => {
  if (!svg) throw notFound('picture');
  return reply.header('cache-control', AN_HOUR).type('image/svg+xml').send(svg);
};

/** Pictures, drawings of puzzles, voices and clips. Everything here is the same for every child. */
export const mediaRoutes: Service = (app, { dataFolder }) => {
  const pictures = new PictureFolder(join(dataFolder, 'pictures'));
  const sendPng = async (reply: FastifyReply, svg: string, height: number) => {
    const name = `${createHash('sha1').update(`palette ${height} ${svg}`).digest('hex')}.png`;
    const png = await pictures.get(name, () => drawInTurn(() => toPng(svg, height)));
    return reply.header('cache-control', AN_HOUR).type('image/png').send(png);
  };
  const anyone = { config: { access: 'anyone' as const } };

  app.get(
    '/media/puzzles/graphic/:id.json',
    { ...anyone, schema: { params: Type.Object({ id: Type.Integer() }) } },
    (request, reply) => {
      const { id } = request.params;
      const graphic = getSceneProblem(id)?.graphic ?? getProblem(id)?.graphic;
      if (!graphic) throw notFound('drawing');
      return reply.header('cache-control', AN_HOUR).type('application/json').send(JSON.stringify(graphic));
    },
  );

  for (const [owner, folder] of Object.entries(VOICES)) {
    // The address contains the recording's hash, so browsers may keep the file for ever.
    app.get<{ Params: { '*': string } }>(`/media/${owner}/voices/*`, anyone, (request, reply) =>
      reply.sendFile(request.params['*'], folder, FOR_EVER),
    );
  }

  app.get(
    '/media/puzzles/reasons/:locale/:id.mp3',
    {
      ...anyone,
      schema: {
        params: Type.Object({ locale: Type.Union(LOCALES.map(locale => Type.Literal(locale))), id: Type.Integer() }),
      },
    },
    (request, reply) => {
      const { locale, id } = request.params;
      const sound = joinReason(id, locale);
      if (!sound) throw notFound('recording');
      return reply.header('cache-control', 'public, max-age=31536000, immutable').type('audio/mpeg').send(sound);
    },
  );

  app.get(
    '/media/clips/:id.:type',
    { ...anyone, schema: { params: Type.Object({ id: Type.Integer(), type: Type.String() }) } },
    (request, reply) => {
      const { id, type } = request.params;
      const isPacked = TRACING_CLIPS.some(clip => clip.id === id);
      const file = type === 'mp4' ? `${id}video@opt.mp4` : `${id}preview@opt.webp`;
      return reply.sendFile(file, isPacked ? PACKED_CLIPS : CLIPS);
    },
  );

  app.get<{ Params: { '*': string } }>('/media/*', anyone, async (request, reply) => {
    const [, path, type] = /^(.*)\.(svg|png)$/.exec(request.params['*']) ?? [];
    const svg = path ? findSvg(path) : null;
    return type === 'svg' || !svg ? svgAnswer(reply, svg) : sendPng(reply, svg, 312);
  });

  app.get(
    '/2.0/emoji/svg/:id.svg',
    { ...anyone, schema: { params: Type.Object({ id: Type.Integer() }) } },
    (request, reply) => svgAnswer(reply, drawPicture(`emoji/${request.params.id}`)),
  );

  // The app puts the picture's address into the query unencoded, and that may have a query of its own.
  app.get('/service/image/proxy', anyone, async (request, reply) => {
    const [, source, heightText] = /[?&]src=(.*)&h=(\d{1,4})$/.exec(request.url) ?? [];
    const height = Number(heightText);
    if (!source || !HEIGHTS.has(height)) throw new HttpError(400, 'Ask with src and h, one of the app’s own heights');
    const path = findOwnPath(source, request.host);
    if (!path) throw new HttpError(400, 'Only pictures of this backend');
    const svg = findSvg(path);
    if (!svg) throw notFound('picture');
    return sendPng(reply, svg, height);
  });
};
