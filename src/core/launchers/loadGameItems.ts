import { appParts } from '#/core/appParts';
import { getUserPads } from './getUserPads';

const TRACES = /^game:trace:(?:(digits|shapes)|(smallLetters):(en|es-mx)|(capitalLetters):(en|es-mx|de))$/;

/** All items of a tracing game or of the art game; empty for other games. */
export async function loadGameItems(gameId: string): Promise<readonly object[]> {
  if (gameId === 'game:art') return getUserPads();
  const [, figures, small, smallLocale, capital, capitalLocale] = TRACES.exec(gameId) ?? [];
  const type = figures ?? small ?? capital;
  return type ? appParts.loadTraces(type, smallLocale ?? capitalLocale) : [];
}
