import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useTranslation } from '#/core/language/i18n';
import { BottomSheet } from '#/shared/BottomSheet';
import { CloseIconWithoutCircle } from '#/shared/CloseIconWithoutCircle';
import { GREY, TEXT } from '#/shared/colors';
import { useModalFrame } from '#/shared/hooks/useModalFrame';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { useCloseOnBack } from '#/shell/useCloseOnBack';
import { AvatarChooser } from './AvatarChooser';

const FADE_IN = FadeIn.duration(500).delay(100);
const FADE_OUT = FadeOut.duration(500).delay(100);

/** Slides up over the profile: the child chooses a picture and a border. */
export function AvatarSheet({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation();
  const [showsBorders, setShowsBorders] = useState(false);
  useCloseOnBack(onClose);
  const frame = useModalFrame();
  return (
    <Animated.View
      {...frame}
      accessibilityLabel={t('settings:SettingsScreen.modals.avatarSettings.avatarTab')}
      entering={FADE_IN}
      exiting={FADE_OUT}
      style={styles.backdrop}
    >
      <SoundTouchable aria-hidden tabIndex={-1} style={StyleSheet.absoluteFill} onPress={onClose} />
      <BottomSheet scrollableContent style={styles.sheet}>
        <CloseIconWithoutCircle onClose={onClose} positionStyle={styles.close} />
        <Switch isRight={showsBorders} onPress={() => setShowsBorders(!showsBorders)} />
        <AvatarChooser showsBorders={showsBorders} onClose={onClose} />
      </BottomSheet>
    </Animated.View>
  );
}

/** Switches between avatars and borders. A press on either half changes to the other list. */
function Switch({ isRight, onPress }: { isRight: boolean; onPress: () => void }) {
  const { t } = useTranslation();
  const marker = useAnimatedStyle(() => ({ transform: [{ translateX: withTiming(isRight ? HALF : 0) }] }));
  const halves = [
    t('settings:SettingsScreen.modals.avatarSettings.avatarTab'),
    t('settings:SettingsScreen.modals.avatarSettings.borderTab'),
  ];
  return (
    <View role="tablist" style={styles.switch}>
      <Animated.View style={[styles.marker, marker]} />
      {halves.map((text, index) => {
        const isActive = isRight === (index === 1);
        return (
          <SoundTouchable key={text} role="tab" aria-selected={isActive} style={styles.half} onPress={onPress}>
            <Text numberOfLines={1} style={[styles.label, isActive && styles.activeLabel]}>
              {text}
            </Text>
          </SoundTouchable>
        );
      })}
    </View>
  );
}

const HALF = moderateScale(110);
const EDGE = moderateScale(SPACING.xtiny);

const styles = StyleSheet.create({
  backdrop: { position: 'absolute', inset: 0, zIndex: 20, backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  sheet: {
    height: moderateScale(300),
    maxHeight: '94%',
    paddingTop: moderateScale(SPACING.small),
    paddingBottom: 0,
    borderTopLeftRadius: moderateScale(24),
    borderTopRightRadius: moderateScale(24),
  },
  close: { top: moderateScale(SPACING.small), left: moderateScale(SPACING.regular) },
  switch: {
    flexDirection: 'row',
    padding: EDGE,
    borderRadius: moderateScale(24),
    backgroundColor: '#DFEAFF',
  },
  marker: {
    position: 'absolute',
    top: EDGE,
    bottom: EDGE,
    left: EDGE,
    width: HALF,
    borderRadius: moderateScale(21),
    backgroundColor: 'white',
  },
  half: { justifyContent: 'center', width: HALF, minHeight: moderateScale(38) },
  label: { ...textObject('bold', 'small', 'text'), color: GREY, textAlign: 'center' },
  activeLabel: { color: TEXT },
});
