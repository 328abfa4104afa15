/*
 * Guards an action with a question. On mount the gate either lets the action through at once or
 * asks. A third digit starts a short timer, after which the answer is judged: a right one runs
 * `onSuccess` and closes, a wrong one runs `onFail`, shakes the empty cells and closes after a
 * second timer. There is one try for each opening.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Easing, interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Analytics } from '#/core/analytics/Analytics';
import { OtherTriggers } from '#/core/enums';
import { appStore } from '#/core/store/appStore';
import { startParentGatePassedCountdown } from '#/core/store/globalThunks';
import { getExperimentValue } from '#/core/store/selectors';
import { useModalData } from '#/shell/useModalData';

import { ModalOverlay } from '../ModalOverlay';
import { SoundService } from '../SoundService';
import { moderateScale } from '../scaling';
import { GateLayout } from './GateLayout';
import { generateRandomSequence, MAX_PARENT_GATE_DIGITS_LENGTH } from './parentGate';

/**
 * In milliseconds. After a wrong third digit the gate stays for about 100 + 500 + 200 = 800.
 */
const TIME_TO_SEE_LAST_DIGIT = 100;
const SHAKE = 500;
const REST_AFTER_SHAKE = 200;
const SHAKE_PATH = [0, 20, -20, 10, -10, 5, 0].map(offset => moderateScale(offset));
/**
 * Spreads the seven offsets evenly from 0 to 1, at 0, 1/6, 2/6 and so on, so each swing takes
 * about 83 ms.
 */
const SHAKE_STEPS = SHAKE_PATH.map((_, step) => step / (SHAKE_PATH.length - 1));

const isOpenAnyway = () => appStore.getState().global.isParentGatePassed || Boolean(getExperimentValue('noParentGate'));

/** Asks a grown-up to type three digits that are written as words, before it lets the asked-for action happen. */
export function ParentGateModal({ onClose }: { onClose: () => void }) {
  const { type, trigger = OtherTriggers.NONE, onSuccess, onFail, playSound = true } = useModalData<'ParentGateModal'>();
  // Decided once on mount, so a countdown that starts or runs out meanwhile doesn't change an open
  // gate.
  const [isSkipped] = useState(isOpenAnyway);
  // Passed uncalled, so that it draws once and the question stays the same between renders.
  const [randomSequence] = useState(generateRandomSequence);
  const [digits, setDigits] = useState<number[]>([]);
  const [isWrong, setWrong] = useState(false);
  const shake = useSharedValue(0);
  const numberStyles = useAnimatedStyle(() => ({
    transform: [{ translateX: interpolate(shake.get(), SHAKE_STEPS, SHAKE_PATH) }],
  }));

  const report = (name: string, result?: string) =>
    Analytics.reportEvent(name, { ...(result && { result }), type, trigger }, ['appsFlyer']);

  const open = useEffectEvent(() => {
    if (isSkipped) {
      onSuccess();
      onClose();
      return;
    }
    report('parent_gate_showed');
    if (playSound) SoundService.playCallYourParents();
  });
  // Runs on mount only. The effect event still sees the current props and data.
  useEffect(() => open(), []);

  const judge = useEffectEvent(() => {
    // `every` would accept an empty answer, but the timer starts judging only when all places are
    // filled.
    const isRight = digits.every((digit, place) => digit === randomSequence[place]);
    report('parent_gate_completed', isRight ? 'success' : 'failed');
    if (isRight) {
      appStore.dispatch(startParentGatePassedCountdown());
      onSuccess();
      onClose();
      return;
    }
    onFail?.();
    setWrong(true);
    // Makes the answer incomplete again, while `isWrong` keeps further presses out until the gate
    // closes.
    setDigits([]);
    shake.set(withTiming(1, { duration: SHAKE, easing: Easing.linear }));
  });

  // Both timers end with the gate. If it's closed meanwhile, it neither runs the action nor closes the next modal.
  const isComplete = digits.length === MAX_PARENT_GATE_DIGITS_LENGTH;
  useEffect(() => {
    if (!isComplete) return;
    const timer = setTimeout(judge, TIME_TO_SEE_LAST_DIGIT);
    return () => clearTimeout(timer);
  }, [isComplete]);

  const close = useEffectEvent(onClose);
  useEffect(() => {
    if (!isWrong) return;
    const timer = setTimeout(close, SHAKE + REST_AFTER_SHAKE);
    return () => clearTimeout(timer);
  }, [isWrong]);

  const handleDigit = (digit?: number) => {
    if (isWrong) return;
    setDigits(typed => {
      // A complete answer is locked, for the erase key too, so the judged digits are the ones that
      // were shown.
      if (typed.length === MAX_PARENT_GATE_DIGITS_LENGTH) return typed;
      return digit === undefined ? typed.slice(0, -1) : [...typed, digit];
    });
  };

  // Stands after the hooks, so the effect above can still run the action and close, with nothing
  // drawn.
  if (isSkipped) return null;
  return (
    <ModalOverlay withoutCloseIcon scrollableContent onClose={onClose} style={styles.backdrop}>
      <GateLayout
        digits={digits}
        randomSequence={randomSequence}
        numberStyles={numberStyles}
        onActionWithDigit={handleDigit}
        onClose={onClose}
      />
    </ModalOverlay>
  );
}

const styles = StyleSheet.create({ backdrop: { zIndex: 999, backgroundColor: 'rgba(255, 255, 255, 0.7)' } });
