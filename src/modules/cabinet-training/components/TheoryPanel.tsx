import { useEffect, useEffectEvent } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import type { Theory } from '#/core/content/Theory';
import { useTranslation } from '#/core/language/i18n';
import { useAppSelector } from '#/core/store/appStore';
import { TEXT } from '#/shared/colors';
import { FileView } from '#/shared/FileView';
import { HtmlView } from '#/shared/HtmlView';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import { richText } from '../richText';
import { useTrainingParams } from '../useTrainingParams';
import { SoundButtonComponent } from './SoundButtonComponent';

/** The problem's hint, over the content. */
export function TheoryPanel({ style }: { style?: StyleProp<ViewStyle> }) {
  const theory = useAppSelector(state => state.training.problem?.theory);
  const { topicId, threadId, tenant } = useTrainingParams();
  const { bottom } = useSafeArea();

  const report = useEffectEvent(() => {
    Analytics.reportEvent('theory_screen_showed', {
      theme_id: topicId,
      content_type: tenant ? 'side_course' : 'logic',
      thread_id: threadId ?? 0,
    });
  });
  useEffect(() => report(), []);

  return (
    <View style={[styles.panel, style]}>
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: moderateScale(SPACING.regular) + bottom }}
      >
        <TheoryHeader />
        {theory && <TheoryView theory={theory} style={styles.theory} />}
      </ScrollView>
    </View>
  );
}

function TheoryHeader() {
  const { t } = useTranslation();
  return (
    <View style={styles.header}>
      <ZImage source={require('../images/theory-150-72@opt.png')} style={styles.headerPicture} />
      <Text role="heading" style={styles.title}>
        {t('training:Theory.title')}
      </Text>
    </View>
  );
}

function TheoryView({ theory, style }: { theory: Theory; style?: StyleProp<ViewStyle> }) {
  const { name, body, image } = theory;
  return (
    <View style={[styles.hint, style]}>
      {name !== '' && (
        <View style={styles.pill}>
          <Text style={styles.name}>{name}</Text>
        </View>
      )}
      {body !== '' && <HtmlView allowFontScaling html={body} baseStyle={richText} style={styles.body} />}
      {image && (
        <View style={styles.image}>
          <FileView file={image} />
        </View>
      )}
      <SoundButtonComponent theory={theory} style={styles.voice} />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    zIndex: 10,
    overflow: 'hidden',
    borderRadius: moderateScale(12),
    backgroundColor: '#FFF',
  },
  header: { overflow: 'hidden', padding: moderateScale(SPACING.small), backgroundColor: '#3daeff' },
  headerPicture: {
    position: 'absolute',
    left: 0,
    top: 0,
    width: moderateScale(150),
    height: moderateScale(72),
  },
  title: { ...textObject('bold', 'regular'), color: '#FFFFFF', textAlign: 'center' },
  theory: { paddingHorizontal: moderateScale(SPACING.small), marginVertical: moderateScale(SPACING.tiny) },
  hint: { alignItems: 'flex-start' },
  pill: {
    marginBottom: moderateScale(SPACING.tiny),
    paddingVertical: moderateScale(SPACING.xtiny),
    paddingHorizontal: moderateScale(SPACING.small),
    borderRadius: moderateScale(18),
    borderWidth: moderateScale(2),
    borderColor: '#e6f2ff',
    backgroundColor: '#e6f2ff',
  },
  name: { ...textObject('bold', 'regular'), color: TEXT },
  body: { alignSelf: 'center', marginBottom: moderateScale(SPACING.small) },
  voice: { alignSelf: 'center', marginBottom: moderateScale(SPACING.small) },
  image: { width: '100%', height: moderateScale(150), marginBottom: moderateScale(SPACING.small) },
});
