import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { Type } from 'typebox';
import type { FilmConfig } from '../../contract/filmConfig';
import type { Service } from '../Backend';
import { notFound } from '../http/HttpError';

const FOLDER = join(__dirname, '../media/films');

export interface Film {
  id: number;
  name: string;
}

/** Our own short films. Their files are in `server/media/films`. */
export const FILMS: readonly Film[] = [{ id: 1, name: 'Count the friends' }];

/** The id under which the player asks for one of our films. Films of the film service have plain numbers. */
export const toVimeoId = ({ id }: Film): string => `own-${id}`;

/** The player first asks for a film's address, which we answer like the film service, and then for the film itself. */
export const filmRoutes: Service = app => {
  const ofFilm = { config: { access: 'anyone' as const }, schema: { params: Type.Object({ name: Type.String() }) } };

  app.get('/media/films/:name/config', ofFilm, request => {
    const film = FILMS.find(known => toVimeoId(known) === request.params.name);
    if (!film || !existsSync(join(FOLDER, `${film.id}.mp4`))) throw notFound('film');
    const hls = { default_cdn: 'own', cdns: { own: { url: `/media/films/${film.id}.mp4` } } };
    return { request: { files: { hls } } } satisfies FilmConfig;
  });

  app.get('/media/films/:name.mp4', ofFilm, (request, reply) => reply.sendFile(`${request.params.name}.mp4`, FOLDER));
};
