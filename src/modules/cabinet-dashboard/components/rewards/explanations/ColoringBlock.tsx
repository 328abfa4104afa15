import { type RouteProp, useRoute } from '@react-navigation/native';
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/language/i18n';
import type { RouteParams } from '#/core/navigation/routeParams';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { LOGIC_TOPIC_ID } from '#contract/ids';
import { DashboardContext } from '../../../DashboardContext';
import { Explanation } from './Explanation';

const VOICES = {
  de: require('../assets/voices/coloring/DE@opt.mp3'),
  en: require('../assets/voices/coloring/EN@opt.mp3'),
  'es-mx': require('../assets/voices/coloring/ES-MX@opt.mp3'),
  pl: require('../assets/voices/coloring/PL@opt.mp3'),
  'pt-br': require('../assets/voices/coloring/PT-BR@opt.mp3'),
  ru: require('../assets/voices/coloring/RU@opt.mp3'),
  uk: require('../assets/voices/coloring/UK@opt.mp3'),
};

/** Explains how colouring pages are earned. */
export function ColoringBlock() {
  const { t } = useTranslation();
  const { toggleColoringBlock } = use(DashboardContext);
  const { params } = useRoute<RouteProp<Pick<RouteParams, 'Dashboard'>, 'Dashboard'>>();
  const isOnTrack = Number(params?.activeTopicId) === LOGIC_TOPIC_ID;
  return (
    <Explanation
      trigger={isOnTrack ? 'progress_bar' : 'blocked_art'}
      voices={VOICES}
      picture={require('../../../images/coloring-reward/block@opt.png')}
      pictureStyle={styles.picture}
      onClose={() => toggleColoringBlock(false)}
    >
      <View style={styles.captions}>
        {(['solve', 'mine', 'get'] as const).map(step => (
          <Text key={step} style={styles.caption}>
            {t(`course:ColoringBlock.${step}`)}
          </Text>
        ))}
      </View>
    </Explanation>
  );
}

const styles = StyleSheet.create({
  picture: { width: moderateScale(564), height: moderateScale(234) },
  captions: { flexDirection: 'row', gap: moderateScale(SPACING.tiny) },
  caption: {
    ...textObject('bold', 'regular', 'text'),
    width: moderateScale(172),
    color: 'white',
    textAlign: 'center',
  },
});
