import { type RouteProp, useRoute } from '@react-navigation/native';
import { useMemo, useState } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import type { RouteParams } from '#/core/navigation/routeParams';
import { CloseIcon } from '#/shared/CloseIcon';
import { PageHost } from '#/shared/games/PageHost';
import { useCelebration } from '#/shared/games/useCelebration';
import { useCloseGame } from '#/shared/games/useCloseGame';
import { useDimming } from '#/shared/games/useDimming';
import { useOfflineGame } from '#/shared/games/useOfflineGame';
import { SoundService } from '#/shared/SoundService';
import { ZImageBackground } from '#/shared/ZImage';
import type { CountInOrderPageInput, CountInOrderPageOutput } from '#contract/pageMessages';
import { Decorations } from './Decorations';
import { COUNT_IN_ORDER_SCENES, FIRST_NUMBER, getNextScene, type SceneConfig } from './scenes';

const TASK = 'countInOrder';

/** Layouts are written for a screen of this height; what a higher one has more goes above and below. */
const DESIGN_HEIGHT = 260;

/** The child helps a bee, a rabbit, a frog and a squirrel along the numbers, in order. */
export function CountInOrderScreen() {
  const { number = FIRST_NUMBER } =
    useRoute<RouteProp<Pick<RouteParams, 'CountInOrder'>, 'CountInOrder'>>().params ?? {};
  const [progress, setProgress] = useState({ number, index: 0 });
  const { config, backgroundColor, backgroundImage, images } = COUNT_IN_ORDER_SCENES[progress.number][progress.index];
  const close = useCloseGame();
  // The scene fades out before the next one, as background and page don't change at the same moment.
  const { opacity, dim } = useDimming();
  const { celebrate, party } = useCelebration(() => dim(() => setProgress(getNextScene)));
  useOfflineGame();

  const isIntro = progress.index === 0;
  const state = useMemo(
    (): CountInOrderPageInput => ({
      type: 'config',
      // The height is read only once. If the state followed it, the scene would begin again when a tablet is turned.
      data: { ...config, offset: stretch(config.offset, Dimensions.get('window').height), isIntro },
    }),
    [config, isIntro],
  );

  const receive = (message: CountInOrderPageOutput) => {
    if (message.type === 'number') SoundService.playDigit(message.number);
    if (message.type === 'introFinished') SoundService.playCabinetSound({ sound: TASK });
    // While the voice still tells the task, it isn't interrupted.
    if (message.type === 'wrong' && !SoundService.isCabinetSoundPlaying(TASK)) {
      SoundService.playCabinetSound({ sound: 'nopeCountInOrder' });
    }
    if (message.type === 'finish') celebrate();
  };

  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return (
    <Animated.View style={[styles.screen, styles.sky, { backgroundColor }]}>
      <Animated.View style={[styles.screen, fading]}>
        <ZImageBackground source={backgroundImage} style={styles.screen}>
          <Decorations images={images} />
          <View style={StyleSheet.absoluteFill}>
            <PageHost<CountInOrderPageInput, CountInOrderPageOutput>
              page="count-in-order"
              name="game:countInOrder"
              state={state}
              onMessage={receive}
            />
          </View>
        </ZImageBackground>
      </Animated.View>
      <CloseIcon onClose={close} />
      {party}
    </Animated.View>
  );
}

function stretch({ top, bottom, ...sides }: SceneConfig['offset'], height: number): SceneConfig['offset'] {
  const more = height - DESIGN_HEIGHT;
  return { ...sides, top: top + more * 0.5, bottom: bottom + more * 0.2 };
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  sky: { transitionProperty: 'backgroundColor', transitionDuration: '300ms' },
});
