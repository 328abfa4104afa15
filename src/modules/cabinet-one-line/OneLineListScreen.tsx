import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useSyncExternalStore } from 'react';
import { useTranslation } from '#/core/language/i18n';
import type { Level } from '#/core/store/records';
import { FileView } from '#/shared/FileView';
import { LevelList, type LevelListHandle, LevelTile } from '#/shared/games/LevelList';
import { BOX_STATE } from './Level';
import { useLevels } from './useLevels';

/** The child sees the list before it moves. */
const PAUSE = 500;

/** All levels of the one-line game: what is done, what comes next and what still waits. */
export function OneLineListScreen() {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  const levels = useLevels();
  const next = Math.max(
    0,
    levels.findIndex(({ boxState }) => boxState === BOX_STATE.AVAILABLE),
  );
  const list = useRef<LevelListHandle>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const showNext = useCallback(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => list.current?.scrollToItem(next), PAUSE);
  }, [next]);
  useFocusEffect(showNext);
  useEffect(() => () => clearTimeout(timer.current), []);

  return (
    <LevelList
      ref={list}
      title={t('cabinet:CourseScreen.oneLine')}
      color="#C156A3"
      background={require('./assets/bg@opt.png')}
      picture={require('./assets/image@opt.webp')}
      items={levels}
      renderItem={level => (
        <LevelCard level={level} onOpen={() => navigate('OneLineGame', { id: level.id })} onLocked={showNext} />
      )}
    />
  );
}

interface LevelCardProps {
  level: Level;
  onOpen: () => void;
  /** Called when a locked level is pressed: the list then scrolls to the next open one. */
  onLocked: () => void;
}

function LevelCard({ level, onOpen, onLocked }: LevelCardProps) {
  const { t } = useTranslation();
  const state = useSyncExternalStore(
    useCallback(listener => level.subscribe('state:change', listener), [level]),
    () => level.boxState,
  );
  const isLocked = state === BOX_STATE.LOCKED;
  return (
    <LevelTile
      name={t('cabinet:CourseScreen.level', { level: level.id })}
      onPress={isLocked ? onLocked : onOpen}
      color="#6852C1"
      borderColor={state === BOX_STATE.COMPLETED ? '#FFDC61' : undefined}
      mark={MARKS[state]}
      isLocked={isLocked}
    >
      <FileView file={level.preview} />
    </LevelTile>
  );
}

const MARKS: Readonly<Record<number, number>> = {
  [BOX_STATE.LOCKED]: require('./assets/lock-48@opt.webp'),
  [BOX_STATE.COMPLETED]: require('./assets/completed@opt.png'),
};
