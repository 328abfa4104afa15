import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GREY, PALE_BLUE, TEXT } from '#/shared/colors';
import type { AnySource } from '#/shared/getSource';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';

interface Props {
  icon: AnySource;
  title: string;
  subtitle?: ReactNode;
  /** Makes the tile red, as something will be lost for good. */
  isDangerous?: boolean;
}

/** What a modal is about: a picture on a tile, a title and a line below. */
export function ModalHead({ icon, title, subtitle, isDangerous = false }: Props) {
  return (
    <View style={styles.head}>
      <View style={[styles.tile, isDangerous && styles.dangerous]}>
        <ZImage source={icon} style={styles.icon} />
      </View>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: moderateScale(SPACING.tiny), marginBottom: moderateScale(SPACING.small) },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: moderateScale(54),
    height: moderateScale(54),
    marginBottom: moderateScale(SPACING.tiny),
    borderRadius: moderateScale(SPACING.regular),
    backgroundColor: PALE_BLUE,
  },
  dangerous: { backgroundColor: '#FFE0E0' },
  icon: { width: moderateScale(36), height: moderateScale(36) },
  title: { ...textObject('bold', 'medium'), color: TEXT, textAlign: 'center' },
  subtitle: { ...textObject('regular', 'small', 'text'), color: GREY, textAlign: 'center' },
});
