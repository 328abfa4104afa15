import { StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { ZSmartAsset } from '#/shared/ZSmartAsset';
import type { ClipSection } from './clipSections';

interface Props {
  sections: readonly ClipSection[];
  starts: readonly number[];
  scrollX: SharedValue<number>;
  onPress: (section: ClipSection) => void;
}

/** A flag for each section along the upper edge; that of the section in view is white and hangs lower. */
export function SectionFlags({ sections, starts, scrollX, onPress }: Props) {
  return (
    <View style={styles.row}>
      {sections.map((section, index) => (
        <SoundTouchable key={section.id} accessibilityLabel={section.name} onPress={() => onPress(section)}>
          <SectionFlag
            picture={section.picture.url}
            start={starts[index]}
            end={starts[index + 1] ?? Number.MAX_SAFE_INTEGER}
            scrollX={scrollX}
          />
        </SoundTouchable>
      ))}
    </View>
  );
}

interface SectionFlagProps {
  picture: string;
  start: number;
  end: number;
  scrollX: SharedValue<number>;
}

/** The colours change over this distance before a section. */
const APPROACH = 200;
const DIM = 'rgba(0, 0, 0, 0.25)';

function SectionFlag({ picture, start, end, scrollX }: SectionFlagProps) {
  const raised = moderateScale(-SPACING.small);
  const way = [start - APPROACH, start, end - APPROACH, end];
  const look = useAnimatedStyle(() => {
    const now = scrollX.get();
    return {
      backgroundColor: interpolateColor(now, way, [DIM, 'white', 'white', DIM]),
      transform: [{ translateY: interpolate(now, way, [raised, 0, 0, raised], Extrapolation.CLAMP) }],
    };
  });
  return (
    <Animated.View style={[styles.flag, look]}>
      <View style={styles.picture}>
        <ZSmartAsset url={picture} resizeMode="contain" />
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { position: 'absolute', top: 0, alignSelf: 'center', flexDirection: 'row' },
  flag: {
    width: moderateScale(54),
    height: moderateScale(66),
    marginHorizontal: moderateScale(3),
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: moderateScale(6),
    borderBottomLeftRadius: moderateScale(27),
    borderBottomRightRadius: moderateScale(27),
  },
  picture: { width: moderateScale(42), height: moderateScale(42) },
});
