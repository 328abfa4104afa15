/*
 * Shows a picture, a short text and a button that leads to the update. The button runs `update`,
 * which waits for `openUpdate` and then closes the modal through the frame's handle. Going on
 * without the update needs no code here, as `onClose` is simply passed to `FramedModal`.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/language/i18n';
import type { ModalProps } from '#/core/modals/modals';
import { INK } from '#/shared/colors';
import { FramedModal } from '#/shared/FramedModal';
import type { ModalHandle } from '#/shared/ModalOverlay';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZButton } from '#/shared/ZButton';
import { ZImage } from '#/shared/ZImage';
import { openUpdate } from '#/shell/openUpdate';

/** Recommends the new version; the child may go on with the old one. */
export function SoftUpdateModal({ onClose }: ModalProps) {
  const { t } = useTranslation();
  const frame = useRef<ModalHandle>(null);

  const update = async () => {
    // The modal stays open until this has finished, and closes only if it didn't fail.
    await openUpdate();
    // The child may have closed the modal during the wait. The ref is null by then, and `?.` turns
    // the call into nothing.
    frame.current?.close();
  };

  // The background picture comes first, so that the row is drawn over it.
  return (
    <FramedModal ref={frame} onClose={onClose}>
      <ZImage source={require('./images/soft-update-bg@opt.png')} style={styles.background} />
      <View style={styles.row}>
        <ZImage source={require('./images/soft-update-img@opt.png')} style={styles.picture} />
        <View style={styles.column}>
          <Text role="heading" style={[textObject('bold', 'big', 'header'), styles.title]}>
            {t('cabinet:SoftUpdateModal.title')}
          </Text>
          <Text style={[textObject('bold', 'regular', 'text'), styles.subtitle]}>
            {t('cabinet:SoftUpdateModal.subtitle')}
          </Text>
          <ZButton kind="huge" buttonColor="#FFE566" borderColor="#CCB029" style={styles.button} onPress={update}>
            <Text style={[textObject('bold', 'regular', 'header'), styles.label]}>
              {t('cabinet:SoftUpdateModal.buttonText')}
            </Text>
          </ZButton>
        </View>
      </View>
    </FramedModal>
  );
}

/**
 * `background` is positioned absolutely and so takes no room from the row. The `minWidth` of
 * `button` is a share of the column, 62.5%, and not a fixed width, so a longer translation can
 * still widen the button.
 */
const styles = StyleSheet.create({
  background: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    width: moderateScale(170),
    height: moderateScale(240),
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(SPACING.medium),
    height: moderateScale(260),
    paddingHorizontal: moderateScale(SPACING.medium),
  },
  picture: { width: moderateScale(136), height: moderateScale(144) },
  column: { flex: 1, gap: moderateScale(SPACING.small) },
  title: { color: 'white' },
  subtitle: { color: '#FFE566' },
  button: { alignSelf: 'flex-start', minWidth: '62.5%', marginTop: moderateScale(SPACING.small) },
  label: { color: INK, textAlign: 'center' },
});
