import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { UserAnimationService } from '#/core/account/UserAnimationService';
import { Analytics } from '#/core/analytics/Analytics';
import { fetchAhead } from '#/platform/packDelivery';
import { SvgView } from '#/platform/SvgView';
import { getClipTimes } from '#/shared/getClipTimes';
import { SoundService } from '#/shared/SoundService';
import { moderateScale, SPACING } from '#/shared/scaling';
import { VideoPlayer } from '#/shared/VideoPlayer';
import { speak } from './traceSounds';
import type { TraceItem } from './traces';

/** Milliseconds after which the game goes on when a word of praise, or a clip, never comes. */
const LONGEST_PRAISE = 6000;
const LONGEST_LOAD = 8000;

/** Fetches the reward's clip while the child still writes, so that it later plays at once, also without a network. */
export function fetchReward({ result: { animation } }: TraceItem): void {
  for (const address of [animation.localImagePath, animation.localVideoPath]) {
    fetchAhead(address, 'low').catch(() => {
      // The player asks again.
    });
  }
}

interface Props {
  trace: TraceItem;
  gameId: string;
  topicId: number;
  /** Called when the praise is over and the clip begins. */
  onShow: () => void;
  onOver: () => void;
}

/** What follows a written figure: a kind word, then a clip with the word that the letter begins. */
export function TraceReward({ trace, gameId, topicId, onShow, onOver }: Props) {
  const [isShown, setShown] = useState(false);
  const { animation, sound } = trace.result;
  const show = useEffectEvent(() => {
    setShown(true);
    onShow();
    Analytics.reportEvent(
      'gif_animation_showed',
      { id: gameId || null, thread_id: null, content_type: 'game', theme_id: topicId },
      ['appsFlyer'],
    );
  });

  useEffect(() => {
    if (animation.encodedId) UserAnimationService.store(animation.encodedId);
    let isOver = false;
    const end = () => {
      if (!isOver) show();
      isOver = true;
    };
    const timer = setTimeout(end, LONGEST_PRAISE);
    SoundService.playCompliment(end);
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [animation]);
  useEffect(() => (isShown ? speak('trace:result', sound) : undefined), [isShown, sound]);

  return isShown && <Clip {...trace.result} onOver={onOver} />;
}

function Clip({
  animation,
  textImage,
  onOver,
}: Pick<TraceItem['result'], 'animation' | 'textImage'> & Pick<Props, 'onOver'>) {
  const [time, setTime] = useState(LONGEST_LOAD);
  const [shape, setShape] = useState(1);
  const end = useEffectEvent(onOver);
  useEffect(() => {
    const timer = setTimeout(end, time);
    return () => clearTimeout(timer);
  }, [time]);

  return (
    <View style={styles.place}>
      <View style={[styles.card, { aspectRatio: shape }]}>
        <VideoPlayer
          source={animation.localVideoPath}
          poster={animation.localImagePath}
          repeat
          resizeMode="cover"
          style={styles.video}
          onLoad={({ duration, naturalSize: { width, height } }) => {
            setTime(getClipTimes(duration).whole);
            if (width > 0 && height > 0) setShape(width / height);
          }}
          onError={() => setTime(getClipTimes(0).whole)}
        />
      </View>
      {textImage && (
        <View style={styles.caption}>
          <SvgView xml={textImage} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center', paddingVertical: moderateScale(SPACING.regular) },
  card: {
    flex: 1,
    padding: moderateScale(SPACING.small),
    borderRadius: moderateScale(18),
    backgroundColor: '#FFFFFF',
  },
  video: { flex: 1, borderRadius: moderateScale(12) },
  caption: { position: 'absolute', top: 0, width: '100%', height: moderateScale(66) },
});
