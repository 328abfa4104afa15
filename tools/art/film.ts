/** Films drawings frame by frame. */
import { spawn } from 'node:child_process';
import sharp from 'sharp';
import { document } from './picture';

/**
 * Makes a video by drawing each frame as SVG, turning it into raw pixels and piping those to
 * ffmpeg. The ground is rendered once and reused under the moving parts of each frame. The frames
 * must go out in order and in the size announced to ffmpeg, since raw video carries no marks of
 * its own.
 */
export const FRAMES_PER_SECOND = 24;

export interface Film {
  file: string;
  /** Side of the square in which the drawings are made. */
  side: number;
  /**
   * Side of the finished video. It has to be even, because yuv420p halves the colour planes.
   */
  pixels: number;
  seconds: number;
  /** What never moves. */
  ground: string;
  /** What does, at a time from 0 to 1. */
  draw: (t: number) => string;
  /** Kilobits a second at most. */
  rate?: number;
}

export const renderSquare = (art: string, side: number, pixels: number) =>
  sharp(Buffer.from(document(art, side, side, pixels / side)));

export async function writeFilm({ file, side, pixels, seconds, ground, draw, rate = 300 }: Film): Promise<void> {
  // Without alpha the buffer holds three bytes a pixel, as rgb24 expects.
  const behind = await renderSquare(ground, side, pixels).removeAlpha().raw().toBuffer();
  const input = `-f rawvideo -pix_fmt rgb24 -s ${pixels}x${pixels} -r ${FRAMES_PER_SECOND} -i pipe:0`;
  const quality = `-c:v libx264 -threads 1 -preset slow -tune animation -crf 27 -maxrate ${rate}k -bufsize ${rate * 2}k`;
  const plain = '-an -pix_fmt yuv420p -movflags +faststart -map_metadata -1 -fflags +bitexact';
  // The file is added after the split, so a path with spaces stays one argument.
  const encoder = spawn('ffmpeg', [...`-loglevel error -y ${input} ${quality} ${plain}`.split(' '), file], {
    stdio: ['pipe', 'inherit', 'inherit'],
  });
  const ended = new Promise<void>((resolve, reject) =>
    encoder.on('close', code => (code ? reject(new Error(`ffmpeg ended with ${code}`)) : resolve())),
  );
  const frames = FRAMES_PER_SECOND * seconds;
  for (let frame = 0; frame < frames; frame++) {
    // The time stops short of 1: two seconds make 48 frames, the last at 47/48. A looping film
    // therefore doesn't show its first moment twice.
    const actors = await renderSquare(draw(frame / frames), side, pixels)
      .png({ compressionLevel: 0 })
      .toBuffer();
    const whole = await sharp(behind, { raw: { width: pixels, height: pixels, channels: 3 } })
      .composite([{ input: actors }])
      .removeAlpha()
      .raw()
      .toBuffer();
    // Waits while the pipe is full, so that frames don't pile up in memory.
    if (!encoder.stdin.write(whole)) await new Promise(resolve => encoder.stdin.once('drain', resolve));
  }
  // ffmpeg finishes the file only once its input ends; without this the wait below would never be
  // over.
  encoder.stdin.end();
  await ended;
}
