import type { ReactNode, RefObject } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { moderateScale } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import type { TopicBodyHandle } from '../../../logic/useFade';
import { STICKER_HEIGHT_1, STICKER_WIDTH_1 } from '../../../tabSizes';
import { useRewardFlight } from './useRewardFlight';

interface Props {
  /** How many rewards behind this tab the child hasn't seen yet. */
  count: number;
  /** The picture of the newest reward. */
  reward: ReactNode;
  /** The shown topic, which is dimmed during the flight. */
  logicRef: RefObject<TopicBodyHandle | null>;
  /** The tab itself. */
  children: ReactNode;
}

/** A tab into which every new reward flies, with the number of those that the child hasn't seen yet. */
export function RewardTab({ count, reward, logicRef, children }: Props) {
  const { phase, flight, swelling } = useRewardFlight(count, logicRef);
  const { height } = useWindowDimensions();
  return (
    // The row of tabs cuts off whatever rises above it. So during the flight this tab makes it as high as the window.
    <View style={[styles.tab, phase !== 'none' && { height }]}>
      {phase !== 'none' && reward && (
        <Animated.View style={[styles.reward, phase === 'rising' && styles.inFront, flight]}>{reward}</Animated.View>
      )}
      <Animated.View style={[styles.face, swelling]}>
        {children}
        {count > 0 && (
          <View testID="rewards-count" style={styles.badge}>
            <Text style={styles.count}>{count}</Text>
          </View>
        )}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  tab: { alignItems: 'center', justifyContent: 'flex-end', pointerEvents: 'box-none' },
  face: { zIndex: 2, transformOrigin: 'bottom' },
  reward: {
    position: 'absolute',
    bottom: 0,
    width: STICKER_WIDTH_1,
    height: STICKER_HEIGHT_1,
    borderRadius: moderateScale(7),
    backgroundColor: 'white',
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  inFront: { zIndex: 3 },
  badge: {
    position: 'absolute',
    zIndex: 3,
    top: moderateScale(-6),
    right: moderateScale(-3),
    minWidth: moderateScale(24),
    height: moderateScale(24),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: moderateScale(12),
    backgroundColor: '#E8392F',
    pointerEvents: 'none',
  },
  count: { ...textObject('bold', 'small', 'header'), color: 'white' },
});
