import { StyleSheet, View } from 'react-native';
import type { Topic } from '#/core/content/Topic';
import { useTranslation } from '#/core/language/i18n';
import { useAppSelector } from '#/core/store/appStore';
import { GREY } from '#/shared/colors';
import { SoundOpacityTouchable } from '#/shared/SoundOpacityTouchable';
import { moderateScale, roomScale } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import { CHESS_TOPIC_ID, LOGIC_TOPIC_ID } from '#contract/ids';
import { COMPLEXITIES, useOfferedComplexities } from '../complexities';

/** Ages whose logic course has one complexity only, so that nothing follows the name. */
const LEVELS_WITHOUT_CHOICE = [4, 5];

/** Languages that write a colon in their own way. */
const COLONS: Partial<Record<string, string>> = { fr: '\u00a0:', 'zh-cn': '：' };

function getTitle({ id, name, courses }: Topic, tl: number, language: string): string {
  if (id === LOGIC_TOPIC_ID) return LEVELS_WITHOUT_CHOICE.includes(tl) ? name : name + (COLONS[language] ?? ':');
  return id === CHESS_TOPIC_ID ? (courses[0]?.name ?? name) : name;
}

interface Props {
  topic: Topic;
  onChooseComplexity: () => void;
}

/** The topic's name; for the logic course also how hard it is, which a press changes. */
export function TopicTitle({ topic, onChooseComplexity }: Props) {
  const { t, i18n } = useTranslation();
  const tl = useAppSelector(state => state.course.tl);
  const complexity = useAppSelector(state => state.course.complexity);
  const offered = useOfferedComplexities(tl);
  const hasChoice = topic.id === LOGIC_TOPIC_ID && offered !== undefined && offered.length > 1;
  return (
    <View style={styles.row}>
      <Text role="heading" style={styles.title}>
        {getTitle(topic, tl, i18n.language)}
      </Text>
      {hasChoice && (
        <SoundOpacityTouchable testID="complexity" style={styles.reach} onPress={onChooseComplexity}>
          <View style={styles.pill}>
            <Text style={styles.complexity}>{COMPLEXITIES.find(row => row.complexity === complexity)?.title(t)}</Text>
            <ZImage source={require('../images/select-icon@opt.png')} style={styles.arrow} />
          </View>
        </SoundOpacityTouchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    zIndex: 5,
    flexDirection: 'row',
    alignItems: 'center',
    height: moderateScale(30),
    transform: [{ translateY: -roomScale(96) - moderateScale(18) }],
    pointerEvents: 'box-none',
  },
  title: {
    ...textObject('bold', 'regular', 'header'),
    marginRight: moderateScale(10),
    color: 'white',
    // Keeps the title readable when clouds pass behind it.
    textShadowColor: 'rgba(33, 37, 77, 0.5)',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 4,
  },
  /** Makes the button as high as a finger needs, as the pill is lower. */
  reach: { paddingVertical: moderateScale(8) },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    height: moderateScale(30),
    paddingHorizontal: moderateScale(10),
    borderRadius: moderateScale(40),
    backgroundColor: 'white',
  },
  complexity: { ...textObject('bold', 'tiny', 'header'), color: GREY },
  arrow: { width: moderateScale(20), height: moderateScale(20) },
});
