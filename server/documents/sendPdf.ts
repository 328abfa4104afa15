import type { FastifyReply } from 'fastify';
import { toPdf } from './toPdf';

/** Shows a drawing as a PDF file in the browser, which saves it under this name. */
export async function sendPdf(reply: FastifyReply, name: string, svg: string): Promise<FastifyReply> {
  // An apostrophe would end the name.
  const file = encodeURIComponent(`${name}.pdf`).replaceAll("'", '%27');
  return reply
    .type('application/pdf')
    .header('content-disposition', `inline; filename*=UTF-8''${file}`)
    .send(await toPdf(svg));
}
