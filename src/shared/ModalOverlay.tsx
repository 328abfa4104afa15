import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import { Keyboard, Pressable, type StyleProp, StyleSheet, type ViewProps, type ViewStyle } from 'react-native';
import Animated, { FadeIn, FadeInUp, FadeOut, FadeOutDown } from 'react-native-reanimated';

import { useTranslation } from '#/core/language/i18n';
import { useCloseOnBack } from '#/shell/useCloseOnBack';

import { FitView } from './FitView';
import { useModalFrame } from './hooks/useModalFrame';
import { usePressDown } from './hooks/usePressDown';
import { usePressFeedback } from './SoundTouchable';
import { moderateScale } from './scaling';
import { ZImage } from './ZImage';

export interface ModalHandle {
  close(): void;
}

export interface ModalOverlayProps extends Omit<ViewProps, 'style'> {
  /** Called by the close icon, a tap beside the content and the handle; who shows the modal removes it. */
  onClose: () => void;
  children?: ReactNode;
  withoutCloseIcon?: boolean;
  /** For content that scrolls: a tap beside it does nothing. */
  scrollableContent?: boolean;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<ModalHandle>;
}

const TIME = 300;
const LAG = 100;
const BACKDROP_IN = FadeIn.duration(TIME);
const BACKDROP_OUT = FadeOut.duration(TIME).delay(LAG);
const CONTENT_IN = FadeInUp.duration(TIME).delay(LAG);
const CONTENT_OUT = FadeOutDown.duration(TIME);

/** The dimmed backdrop under a modal. */
export function ModalOverlay({
  onClose,
  children,
  withoutCloseIcon = false,
  scrollableContent = false,
  style,
  ref,
  ...props
}: ModalOverlayProps) {
  const { t } = useTranslation();
  // The modal closes as soon as a finger touches the icon. The click sound has to come then, too, as the icon is gone
  // before the finger lifts.
  const close = usePressDown(usePressFeedback(onClose));
  useImperativeHandle(ref, () => ({ close: onClose }), [onClose]);
  useCloseOnBack(onClose);
  const frame = useModalFrame();

  return (
    <Animated.View {...props} {...frame} entering={BACKDROP_IN} exiting={BACKDROP_OUT} style={[styles.backdrop, style]}>
      {!scrollableContent && (
        <Pressable
          aria-hidden
          tabIndex={-1}
          style={StyleSheet.absoluteFill}
          onPress={() => {
            Keyboard.dismiss();
            onClose();
          }}
        />
      )}
      <Animated.View entering={CONTENT_IN} exiting={CONTENT_OUT}>
        <FitView>
          {children}
          {!withoutCloseIcon && (
            <Pressable {...close} role="button" accessibilityLabel={t('shared:close')} style={styles.close}>
              <ZImage source={require('./images/close-red-48@opt.png')} style={styles.cross} />
            </Pressable>
          )}
        </FitView>
      </Animated.View>
    </Animated.View>
  );
}

const CROSS = moderateScale(48);

const styles = StyleSheet.create({
  backdrop: {
    position: 'absolute',
    inset: 0,
    zIndex: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
  close: { position: 'absolute', top: moderateScale(-15), right: moderateScale(-15), zIndex: 2 },
  cross: { width: CROSS, height: CROSS },
});
