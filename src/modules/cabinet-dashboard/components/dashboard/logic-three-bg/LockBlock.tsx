/*
 * Draws a lock with a text and an arrow button, and speaks the text when the block is pressed. The
 * voice ref holds the one recording in use, from its creation until it ends, fails to load or the
 * block unmounts. The arrow does not touch the voice; it reports the press and hands over to the
 * parent's onArrowPress.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { useTranslation } from '#/core/language/i18n';
import { SoundOpacityTouchable } from '#/shared/SoundOpacityTouchable';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { roomScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import { ZSound } from '#/shared/ZSound';

/** Recordings by interface language. Other languages have none. */
const VOICES: Readonly<Record<string, number>> = {
  de: require('./assets/sounds/solve_prev_to_open_world_de.mp3'),
  en: require('./assets/sounds/solve_prev_to_open_world_en.mp3'),
  'es-mx': require('./assets/sounds/solve_prev_to_open_world_es_mx.mp3'),
  pl: require('./assets/sounds/solve_prev_to_open_world_pl.mp3'),
  'pt-br': require('./assets/sounds/solve_prev_to_open_world_pt_br.mp3'),
  ru: require('./assets/sounds/solve_prev_to_open_world_ru.mp3'),
  tr: require('./assets/sounds/solve_prev_to_open_world_tr.mp3'),
  uk: require('./assets/sounds/solve_prev_to_open_world_uk.mp3'),
};

/** The volume of a voice that still speaks when the child opens another screen. */
const FAR_AWAY = 0.2;

/** Stands at the entrance of the next world and tells, on a press, how to get in. */
export function LockBlock({ onArrowPress }: { onArrowPress: () => void }) {
  const { t, i18n } = useTranslation();
  const navigation = useNavigation();
  // Doubles as the mark that a recording is loading or playing. It is a ref, as nothing on screen
  // depends on it.
  const voice = useRef<ZSound>(undefined);

  // Used both after a failed load and at the end of playing. Clearing the ref matters as much as
  // the release: while it is set, explain starts no new recording.
  const endVoice = () => {
    voice.current?.release();
    voice.current = undefined;
  };
  // Frees a recording that is still loading or playing when the block goes away.
  useEffect(() => () => voice.current?.release(), []);
  // addListener returns its own unsubscribe function, which the effect passes on as its cleanup.
  // The handler reads the ref at the time of the blur, so it reaches whichever recording is in use
  // then, or none.
  useEffect(() => navigation.addListener('blur', () => voice.current?.setVolume(FAR_AWAY)), [navigation]);

  const explain = () => {
    // Reported before the check below, so presses count even in languages without a recording and
    // while the voice still speaks.
    Analytics.reportEvent('block_area_pressed', { type: 'text' });
    const recording = VOICES[i18n.language];
    // A press during the speech neither restarts it nor lays a second voice over it.
    if (!recording || voice.current) return;
    // Playing has to wait for this callback, which tells whether the recording could be loaded.
    const sound = new ZSound(recording, error => {
      if (error) endVoice();
      else sound.play(endVoice);
    });
    // Set without waiting for the load, so that a second quick press finds the ref taken.
    voice.current = sound;
  };

  return (
    <SoundTouchable accessibilityLabel={t('course:dashboardV3.solvePrev')} style={styles.block} onPress={explain}>
      <ZImage source={require('./assets/footer-bg@opt.png')} style={styles.shadow} />
      <ZImage source={require('./assets/lock-66@opt.png')} style={styles.lock} />
      <Text style={styles.text}>{t('course:dashboardV3.solvePrev')}</Text>
      <SoundOpacityTouchable
        accessibilityLabel={t('shared:continue')}
        onPress={() => {
          // The type tells these presses apart from those on the rest of the block, which are
          // reported as 'text'.
          Analytics.reportEvent('block_area_pressed', { type: 'arrow' });
          onArrowPress();
        }}
      >
        <View style={styles.button}>
          <ZImage source={require('./assets/arrow-back-30@opt.png')} style={styles.arrow} />
        </View>
      </SoundOpacityTouchable>
    </SoundTouchable>
  );
}

const styles = StyleSheet.create({
  block: {
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: roomScale(SPACING.huge),
  },
  shadow: { position: 'absolute', alignSelf: 'center', width: roomScale(324), height: roomScale(324) },
  lock: { width: roomScale(66), height: roomScale(66), marginBottom: roomScale(6) },
  text: {
    ...textObject('bold', 'regular', 'header'),
    marginBottom: roomScale(SPACING.small),
    color: 'white',
    textAlign: 'center',
  },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: roomScale(95),
    height: roomScale(36),
    borderRadius: roomScale(12),
    backgroundColor: '#FFDF60',
  },
  arrow: { width: roomScale(30), height: roomScale(30) },
});
