import { type ReactNode, useEffect } from 'react';
import { type ImageStyle, StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { Analytics } from '#/core/analytics/Analytics';
import { useTranslation } from '#/core/language/i18n';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { SoundOpacityTouchable } from '#/shared/SoundOpacityTouchable';
import { SoundService } from '#/shared/SoundService';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { useCloseOnBack } from '#/shell/useCloseOnBack';

interface Props {
  /** What the child pressed to get here, as reports name it. */
  trigger: string;
  /** Recordings by interface language. Languages without one get the English recording. */
  voices: Readonly<Record<string, number>> & { en: number };
  picture: number;
  pictureStyle: ImageStyle;
  onClose: () => void;
  /** What the voice says, in writing. */
  children: ReactNode;
}

/** Tells a child how rewards are earned, with a picture and a voice. Any touch closes it. */
export function Explanation({ trigger, voices, picture, pictureStyle, onClose, children }: Props) {
  const { t, i18n } = useTranslation();
  const { top, left } = useSafeArea();
  useCloseOnBack(onClose);
  useEffect(() => {
    Analytics.reportEvent('info_screen_showed', { trigger });
  }, [trigger]);
  useVoice(voices[i18n.language] ?? voices.en);

  return (
    <Animated.View entering={FadeIn.duration(300)} exiting={FadeOut.duration(300)} style={styles.layer}>
      <SoundTouchable aria-hidden style={styles.veil} onPress={onClose} />
      <View style={styles.content}>
        <ZImage source={picture} resizeMode="contain" style={pictureStyle} />
        {children}
      </View>
      <SoundOpacityTouchable
        accessibilityLabel={t('shared:close')}
        style={[styles.close, { top: SMALL + top, left: SMALL + left }]}
        onPress={onClose}
      >
        <ZImage source={require('#/shared/images/close-54@opt.png')} style={styles.cross} />
      </SoundOpacityTouchable>
    </Animated.View>
  );
}

/** Plays the recording once, with the music turned down, and stops it when the explanation is closed. */
function useVoice(recording: number): void {
  useEffect(() => {
    const [group, name] = ['mentorSounds', `explanation ${recording}`];
    SoundService.registerSound(name, { groupName: group, sound: recording }, () => SoundService.playSound(group, name));
    return () => {
      SoundService.stopSound(group, name);
      SoundService.releaseSounds([name]);
    };
  }, [recording]);
}

const SMALL = moderateScale(SPACING.small);

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, zIndex: 200, alignItems: 'center', justifyContent: 'center' },
  veil: { position: 'absolute', inset: 0, backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  content: { alignItems: 'center', gap: SMALL, pointerEvents: 'none' },
  close: { position: 'absolute' },
  cross: { width: moderateScale(54), height: moderateScale(54) },
});
