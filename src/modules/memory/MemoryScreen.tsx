/*
 * Runs a memory game whose board lives in a hosted page, while this screen keeps the level and
 * answers the page's messages. When the page reports that it has loaded, the level goes from 0 to
 * 1, which draws a board and hands it to the page as state. A finished board is reported and
 * celebrated, and the celebration's callback raises the level, so that the next board follows.
 */
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { Storage } from '#/core/storage/Storage';
import { useExperiment } from '#/core/store/selectors';
import { captureException } from '#/platform/crashReports';
import { CloseIcon } from '#/shared/CloseIcon';
import { DeveloperInfo } from '#/shared/DeveloperInfo';
import { PageHost } from '#/shared/games/PageHost';
import { useCelebration } from '#/shared/games/useCelebration';
import { useComponentSound } from '#/shared/games/useComponentSound';
import { useOfflineGame } from '#/shared/games/useOfflineGame';
import { useReportOfClosing } from '#/shared/games/useReportOfClosing';
import { useGoBack } from '#/shared/hooks/useGoBack';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { moderateScale, SPACING } from '#/shared/scaling';
import { ZImageBackground } from '#/shared/ZImage';
import type { MemoryPageInput, MemoryPageOutput, PageErrorMessage } from '#contract/pageMessages';
import { drawBoard } from './drawBoard';

const GAME_ID = 'game:memory';
const SOUNDS = { turn: require('./assets/turn@opt.mp3'), match: require('./assets/match@opt.mp3') };

/** Pairs of cards: a bigger board after each that is solved. */
export function MemoryScreen() {
  const { left, right } = useSafeArea();
  // The developers' control calls celebrate directly, so a level skipped that way goes on to the
  // next without being reported as passed.
  const isDeveloper = useExperiment('developerMode');
  // 0 until the page has loaded. The first board then follows.
  const [level, setLevel] = useState(0);
  // The memo is needed because drawBoard shuffles: without it, any render in the middle of a game
  // would deal other cards.
  const board = useMemo(() => (level ? drawBoard(level) : undefined), [level]);
  const { celebrate, party } = useCelebration(() => setLevel(level + 1));
  const goBack = useGoBack();
  const { registerSounds, playSound, playChime } = useComponentSound(SOUNDS);
  useEffect(registerSounds, [registerSounds]);
  useReportOfClosing(() => ({ level_number: level }));
  useOfflineGame();

  const receive = ({ type }: Exclude<MemoryPageOutput, PageErrorMessage>) => {
    switch (type) {
      case 'webview-load':
        // A page that loads again keeps its level: 0 becomes 1, but 3 stays 3, and so does the
        // board drawn for it.
        setLevel(current => current || 1);
        break;
      case 'finish':
        // Not awaited, so that the celebration doesn't wait for the storage, and a failure there
        // can't stop it.
        reportPassed(level).catch(captureException);
        celebrate();
        break;
      case 'match':
        playChime(type);
        break;
      default:
        playSound(type);
    }
  };

  return (
    <ZImageBackground source={require('./assets/bg@opt.png')} style={styles.screen}>
      <View style={[styles.table, { marginLeft: SIDE + left, marginRight: SIDE + right }]}>
        <PageHost<MemoryPageInput, MemoryPageOutput> page="memory" name={GAME_ID} state={board} onMessage={receive} />
      </View>
      <CloseIcon onClose={goBack} />
      {party}
      {Boolean(isDeveloper) && <DeveloperInfo onDone={celebrate} />}
    </ZImageBackground>
  );
}

async function reportPassed(level: number): Promise<void> {
  const key = `MEMORY_LEVEL:${level}`;
  // Must be read before the key is written below. The first time level 3 is passed, nothing is
  // stored and is_final is true; every later time the stored 1 makes it false.
  const wasPassed = await Storage.getItem(key);
  Analytics.reportEvent('content_passed', {
    content_type: 'game',
    id: GAME_ID,
    level_number: level,
    is_correct: true,
    attempt_number: 1,
    is_final: !wasPassed,
  });
  if (!wasPassed) await Storage.setItem(key, 1);
}

/** Room for the close button. */
const SIDE = moderateScale(72);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#F6EDDD' },
  table: { flex: 1, marginVertical: moderateScale(SPACING.medium) },
});
