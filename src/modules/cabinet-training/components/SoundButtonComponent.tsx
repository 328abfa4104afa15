import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Theory } from '#/core/content/Theory';
import { useTranslation } from '#/core/language/i18n';
import { getStoreUser } from '#/core/store/selectors';
import { SoundService } from '#/shared/SoundService';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZButton } from '#/shared/ZButton';
import { ZImage } from '#/shared/ZImage';
import { PROBLEM_SOUNDS } from '../narration';
import { hasVoice, isVoiceLoaded, loadVoice, playVoice, stopVoice } from '../theoryVoice';

/** Speaks a hint: by itself when it opens, unless the parents switched that off. */
export function SoundButtonComponent({ theory, style }: { theory: Theory; style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  const [isLoading, setLoading] = useState(false);
  const [isPlaying, setPlaying] = useState(false);
  const isShown = useRef(true);

  const play = async () => {
    if (!isVoiceLoaded(theory)) {
      setLoading(true);
      const isReady = await loadVoice(theory);
      if (!isShown.current) return;
      setLoading(false);
      if (!isReady) return;
    }
    setPlaying(true);
    playVoice(theory, () => setPlaying(false));
  };

  const autoplay = useEffectEvent(() => {
    if (getStoreUser()?.audio.autoplay) play();
  });
  useEffect(() => {
    isShown.current = true;
    const timer = setTimeout(() => autoplay(), 0);
    return () => {
      isShown.current = false;
      clearTimeout(timer);
      SoundService.stopSoundGroup(PROBLEM_SOUNDS);
    };
  }, []);

  if (!hasVoice(theory)) return null;
  return (
    <ZButton
      kind="xhuge"
      buttonColor="#8E6DF2"
      borderColor="#7E5CE5"
      isLoading={isLoading}
      style={[styles.button, style]}
      onPress={() => {
        if (isPlaying) stopVoice(theory);
        else play();
      }}
    >
      <View style={styles.content}>
        <ZImage
          source={isPlaying ? require('../images/pause-36@opt.png') : require('../images/sound-42@opt.png')}
          style={styles.icon}
        />
        <Text style={styles.label}>{t('training:ExplanationTheory.sound')}</Text>
      </View>
    </ZButton>
  );
}

const styles = StyleSheet.create({
  button: { marginTop: moderateScale(SPACING.small) },
  content: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: moderateScale(36), height: moderateScale(36), marginRight: moderateScale(SPACING.tiny) },
  label: { ...textObject('bold', 'regular', 'header'), color: '#FFFFFF', textAlign: 'center' },
});
