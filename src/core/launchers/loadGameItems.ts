import { appParts } from '#/core/appParts';
import { getUserPads } from './getUserPads';

const TRACES = /^game:trace:(?:(digits|shapes)|(smallLetters):(en|es-mx)|(capitalLetters):(en|es-mx|de))$/;

/** What a game of single items holds, one entry for each thing to trace or colour. */
export async function loadGameItems(gameId: string): Promise<readonly object[]> {
  if (gameId === 'game:art') return getUserPads();
  const [, figures, small, smallLocale, capital, capitalLocale] = TRACES.exec(gameId) ?? [];
  const type = figures ?? small ?? capital;
  return type ? appParts.loadTraces(type, smallLocale ?? capitalLocale) : [];
}
