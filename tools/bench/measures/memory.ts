import { type CDPSession, expect, type Page } from '@playwright/test';
import { solveAndGoOn } from '../../../e2e/solvePuzzle';
import { type Card, getCards } from '../../../server/training/logicCourse';
import { Bench, CARD, getMetrics, inspect, pressCard } from '../Bench';
import { mb, type Row } from '../Row';

const FEW = 10;
/** After this many puzzles all caches are full. Memory that still grows then is a leak. */
const HALF = 50;
const MANY = 100;
const SOUNDS = 20;

/** Adds up the decoded sounds that the app still holds. They aren't part of the script's own memory. */
function countDecodedSounds(): void {
  const held = new Set<WeakRef<AudioBuffer>>();
  const decode = BaseAudioContext.prototype.decodeAudioData;
  let decoded = 0;
  BaseAudioContext.prototype.decodeAudioData = async function (...args) {
    const buffer = await decode.apply(this, args);
    held.add(new WeakRef(buffer));
    decoded += 1;
    return buffer;
  };
  Object.assign(window, {
    getSounds: () => {
      const alive = [...held].flatMap(reference => reference.deref() ?? []);
      const bytes = alive.reduce((sum, { length, numberOfChannels }) => sum + length * numberOfChannels * 4, 0);
      return { decoded, held: alive.length, bytes };
    },
  });
}

type WindowWithSounds = Window & { getSounds(): { decoded: number; held: number; bytes: number } };
const getSounds = (page: Page) => page.evaluate(() => (window as unknown as WindowWithSounds).getSounds());

async function weigh(session: CDPSession) {
  // Collecting once isn't enough, as objects that become free may have held others.
  for (let round = 0; round < 3; round += 1) await session.send('HeapProfiler.collectGarbage');
  return getMetrics(session);
}

/** Opens a card from the track, solves it and comes back, as a child does. */
async function solveCard(page: Page, card: Card): Promise<void> {
  const open = page.locator(CARD).filter({ hasText: card.name, hasNot: page.getByTestId('solved') });
  await open.first().waitFor();
  // A later card may have the same name, and the page doesn't hold the cards in their order: takes the leftmost.
  const places = await open.evaluateAll(cards => cards.map(element => element.getBoundingClientRect().x));
  const next = open.nth(places.indexOf(Math.min(...places)));
  // Presses again if the card before was still closing at the first press.
  await expect(async () => {
    await pressCard(next);
    await page.getByRole('button', { name: 'Submit' }).waitFor({ timeout: 5000 });
  }).toPass({ timeout: 60_000 });
  for (const problemId of card.problemIds) await solveAndGoOn(page, problemId);
  // The result of a finished block.
  if (card.blockId) await page.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('tab').first().waitFor();
}

export const measure = () =>
  Bench.run(async (bench): Promise<Row[]> => {
    // Without presents, as the child would have to open them between two cards.
    await bench.backend.control('app-config', { experiments: { presentFunctionality: false } });
    const page = await bench.newChild();
    await page.addInitScript(countDecodedSounds);
    // A family that has refused isn't asked to rate the app between two cards.
    await page.addInitScript(() => localStorage.setItem('androidBadRateWasSet', 'true'));
    await bench.openDashboard(page);
    const session = await inspect(page);

    let solved = 0;
    let lesson = 0;
    let few: Awaited<ReturnType<typeof weigh>> | undefined;
    let half: typeof few;
    let sounds: Awaited<ReturnType<typeof getSounds>> | undefined;
    while (solved < MANY) {
      lesson += 1;
      for (const card of getCards({ targetLesson: 1, complexity: 1, number: lesson })) {
        await solveCard(page, card);
        solved += card.problemIds.length;
        if (solved >= FEW) few ??= await weigh(session);
        if (solved >= HALF) half ??= await weigh(session);
        const heard = await getSounds(page);
        if (heard.decoded >= SOUNDS) sounds ??= heard;
        if (solved >= MANY) break;
      }
    }
    const many = await weigh(session);
    const last = await getSounds(page);
    return [
      [`Memory after ${FEW} puzzles`, mb(few!.heap)],
      [`  after ${HALF}, with full caches`, mb(half!.heap)],
      [`  after ${MANY}`, mb(many.heap), 'the same'],
      ['  nodes of the page then and now', `${few!.nodes}, ${many.nodes}`, 'the same'],
      [`Decoded sounds held after ${sounds?.decoded} were heard`, sounds ? `${sounds.held}, ${mb(sounds.bytes)}` : '-'],
      [`  after ${last.decoded}`, `${last.held}, ${mb(last.bytes)}`, 'the same'],
    ];
  });
