import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { INK } from '#/shared/colors';
import { FramedModal } from '#/shared/FramedModal';
import type { ModalHandle } from '#/shared/ModalOverlay';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZButton } from '#/shared/ZButton';
import { ZImage } from '#/shared/ZImage';

interface Props {
  onClose: () => void;
  height: number;
  title: string;
  subtitle: ReactNode;
  confirmation: string;
  /** Called when the question is confirmed. It has to call `close` itself when it's done. */
  onConfirm: (close: () => void) => void;
  cancellation: string;
  /** Shown above the buttons. */
  children?: ReactNode;
}

/** Tells what a new language changes and what it doesn't, with a button to confirm and one to cancel. */
export function LanguageQuestion({ onClose, height, title, subtitle, children, ...buttons }: Props) {
  const frame = useRef<ModalHandle>(null);
  const close = () => frame.current?.close();
  return (
    <FramedModal ref={frame} onClose={onClose}>
      <View style={[styles.row, { minHeight: moderateScale(height) }]}>
        <ZImage source={require('./images/attention-160@opt.png')} style={styles.picture} />
        <View style={styles.column}>
          <Text role="heading" style={[textObject('bold', 'medium', 'header'), styles.text]}>
            {title}
          </Text>
          <Text style={[textObject('regular', 'small', 'text'), styles.text]}>{subtitle}</Text>
          {children}
          <View style={styles.buttons}>
            <ZButton
              kind="xhuge"
              buttonColor="#FFE566"
              borderColor="#F2C230"
              style={styles.wide}
              onPress={() => buttons.onConfirm(close)}
            >
              <Text style={[textObject('bold', 'regular', 'header'), styles.darkLabel]}>{buttons.confirmation}</Text>
            </ZButton>
            <ZButton kind="xhuge" buttonColor="#8E6DF2" borderColor="#7E5CE5" onPress={close}>
              <Text style={[textObject('bold', 'regular', 'header'), styles.lightLabel]}>{buttons.cancellation}</Text>
            </ZButton>
          </View>
        </View>
      </View>
    </FramedModal>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(SPACING.medium),
    padding: moderateScale(SPACING.medium),
  },
  picture: { width: moderateScale(120), height: moderateScale(120) },
  column: { flex: 1, gap: moderateScale(SPACING.small) },
  text: { color: 'white' },
  buttons: { flexDirection: 'row', gap: moderateScale(SPACING.small) },
  wide: { flex: 1 },
  darkLabel: { color: INK, textAlign: 'center' },
  lightLabel: { color: 'white', textAlign: 'center' },
});
