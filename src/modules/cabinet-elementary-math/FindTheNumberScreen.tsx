import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/language/i18n';
import { PageHost } from '#/shared/games/PageHost';
import { useCelebration } from '#/shared/games/useCelebration';
import { useCloseGame } from '#/shared/games/useCloseGame';
import { useOfflineGame } from '#/shared/games/useOfflineGame';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { SoundService } from '#/shared/SoundService';
import { moderateScale, SPACING } from '#/shared/scaling';
import { ZButton } from '#/shared/ZButton';
import { ZImage, ZImageBackground } from '#/shared/ZImage';
import type { FindTheNumberPageInput, FindTheNumberPageOutput } from '#contract/pageMessages';
import { pickNumber } from './answers';

const FULL = 100;
const STEP = 20;

const startRound = () => ({ number: pickNumber(), progress: 0 });

/** The child finds one number again and again, until the bar is full. */
export function FindTheNumberScreen() {
  const { t } = useTranslation();
  const close = useCloseGame();
  const { left } = useSafeArea();
  const [{ number, progress }, setRound] = useState(startRound);
  const { celebrate, party } = useCelebration(() => setRound(startRound()));
  useOfflineGame();

  const isFull = progress === FULL;
  const finish = useEffectEvent(celebrate);
  useEffect(() => {
    if (isFull) finish();
  }, [isFull]);

  const state = useMemo((): FindTheNumberPageInput => ({ type: 'config', data: { number } }), [number]);

  const receive = ({ type }: FindTheNumberPageOutput) => {
    if (type !== 'consume' || isFull) return;
    SoundService.playDigit(number);
    setRound(round => ({ ...round, progress: Math.min(FULL, round.progress + STEP) }));
  };

  return (
    <ZImageBackground source={require('./images/test@opt.png')} style={styles.screen}>
      <PageHost<FindTheNumberPageInput, FindTheNumberPageOutput>
        page="find-the-number"
        state={state}
        onMessage={receive}
        style={StyleSheet.absoluteFill}
      />
      <View
        accessible
        role="progressbar"
        aria-label={t('course:elementaryMath.findTheNumber')}
        aria-valuenow={progress}
        style={styles.track}
      >
        <View style={[styles.fill, { width: `${progress}%` }]} />
      </View>
      <ZButton
        accessibilityLabel={t('shared:close')}
        kind="xhuge"
        buttonColor="#FFFFFF"
        borderColor="#D8DFF0"
        style={[styles.home, { left: moderateScale(SPACING.small) + left }]}
        onPress={close}
      >
        <ZImage source={require('#/shared/images/home-36@opt.png')} style={styles.homePicture} />
      </ZButton>
      {party}
    </ZImageBackground>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#3AECF7' },
  home: { position: 'absolute', zIndex: 10, top: moderateScale(SPACING.small), width: moderateScale(48) },
  homePicture: { width: moderateScale(36), height: moderateScale(36), marginHorizontal: -moderateScale(10) },
  track: {
    position: 'absolute',
    bottom: moderateScale(SPACING.regular),
    left: moderateScale(72),
    width: moderateScale(126),
    height: moderateScale(30),
    padding: moderateScale(SPACING.tiny),
    borderRadius: moderateScale(15),
    backgroundColor: 'rgba(32, 37, 82, 0.5)',
    pointerEvents: 'none',
  },
  fill: {
    height: '100%',
    minWidth: moderateScale(SPACING.regular),
    borderRadius: moderateScale(9),
    backgroundColor: '#1EE054',
  },
});
