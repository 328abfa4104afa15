import { useEffect, useEffectEvent, useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeInDown, FadeOut, FadeOutDown } from 'react-native-reanimated';
import type { Theory } from '#/core/content/Theory';
import { useTranslation } from '#/core/language/i18n';
import { appStore } from '#/core/store/appStore';
import { getStoreUser } from '#/core/store/selectors';
import { SIDE_COURSES } from '#/core/training/trainingPath';
import { FileView } from '#/shared/FileView';
import { HtmlView } from '#/shared/HtmlView';
import { useModalFrame } from '#/shared/hooks/useModalFrame';
import { useSafeValue } from '#/shared/hooks/useSafeValue';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { useCloseOnBack } from '#/shell/useCloseOnBack';
import { richText } from '../richText';
import { loadVoice, playVoice } from '../theoryVoice';
import { useTrainingParams } from '../useTrainingParams';
import { SoundButtonComponent } from './SoundButtonComponent';

interface ExplanationTheoryProps {
  theoryId: number;
  close: () => void;
}

const LAYER_IN = FadeIn.duration(400);
const LAYER_OUT = FadeOut.duration(200).delay(200);
const CARD_IN = FadeInDown.duration(400);
const CARD_OUT = FadeOutDown.duration(400);

/** The hint that was opened last. It must not close when the voice of an earlier hint ends. */
let latest: object | undefined;

/** A hint opened from the drawing. One that has only a voice shows nothing and speaks. */
export function ExplanationTheory({ theoryId, close }: ExplanationTheoryProps) {
  const { tenant } = useTrainingParams();
  const theory = useSafeValue(appStore.getState().training.problem?.theories.find(({ id }) => id === theoryId));
  const isRead = tenant !== SIDE_COURSES || getStoreUser()?.withProblemsTextsApp;
  const text = (isRead && theory?.body) || '';
  const isVisible = Boolean(theory && (text || theory.image));

  const open = useEffectEvent(async () => {
    const opened = {};
    latest = opened;
    if (isVisible) return;
    close();
    if (!theory || !(await loadVoice(theory)) || latest !== opened) return;
    playVoice(theory, () => {
      if (latest === opened) close();
    });
  });
  useEffect(() => {
    open();
  }, []);

  return theory && isVisible ? <TheoryCard theory={theory} text={text} close={close} /> : null;
}

interface TheoryCardProps {
  theory: Theory;
  text: string;
  close: () => void;
}

function TheoryCard({ theory, text, close }: TheoryCardProps) {
  const { t } = useTranslation();
  const isClosed = useRef(false);
  const closeOnce = () => {
    if (!isClosed.current) close();
    isClosed.current = true;
  };
  useCloseOnBack(closeOnce);
  const frame = useModalFrame();

  return (
    <Animated.View {...frame} entering={LAYER_IN} exiting={LAYER_OUT} style={styles.layer}>
      <Pressable aria-hidden tabIndex={-1} style={StyleSheet.absoluteFill} onPress={closeOnce} />
      <Animated.View entering={CARD_IN} exiting={CARD_OUT} style={styles.card}>
        <View style={styles.picture}>
          {theory.image && <FileView file={theory.image} resizeMode="cover" />}
          {!text && <SoundButtonComponent theory={theory} style={styles.voiceOnPicture} />}
        </View>
        {text !== '' && (
          <View style={styles.text}>
            <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.belowCross}>
              <HtmlView allowFontScaling html={text} baseStyle={richText} />
            </ScrollView>
            <SoundButtonComponent theory={theory} style={styles.voice} />
          </View>
        )}
        <SoundTouchable accessibilityLabel={t('shared:close')} style={styles.close} onPress={closeOnce}>
          <ZImage source={require('#/shared/images/close-red-48@opt.png')} style={styles.closePicture} />
        </SoundTouchable>
      </Animated.View>
    </Animated.View>
  );
}

const HEIGHT = moderateScale(286);
const RADIUS = moderateScale(18);
const OUTSIDE = moderateScale(-15);

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 100,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  card: { height: HEIGHT, flexDirection: 'row', borderRadius: RADIUS, backgroundColor: '#FFFFFF' },
  picture: { width: moderateScale(352), overflow: 'hidden', borderRadius: RADIUS },
  voiceOnPicture: { position: 'absolute', bottom: moderateScale(SPACING.regular), alignSelf: 'center' },
  text: { width: moderateScale(244), padding: moderateScale(SPACING.regular) },
  belowCross: { paddingTop: moderateScale(SPACING.regular) },
  voice: { alignSelf: 'flex-start' },
  close: { position: 'absolute', top: OUTSIDE, right: OUTSIDE },
  closePicture: { width: moderateScale(48), height: moderateScale(48) },
});
