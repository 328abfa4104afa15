import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GREY, PALE_BLUE, TEXT } from '#/shared/colors';
import type { AnySource } from '#/shared/getSource';
import { SoundOpacityTouchable } from '#/shared/SoundOpacityTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';

export interface SettingsRow {
  id: string;
  icon: AnySource;
  title: string;
  subtitle?: string;
  /** A control at the row's end; rows that open something take `ROW_ARROW`. */
  end?: ReactNode;
  onPress?: () => void;
}

const ARROW = { width: moderateScale(24), height: moderateScale(24) };
export const ROW_ARROW = <ZImage source={require('./images/right-24@opt.png')} style={ARROW} />;

interface Props {
  rows: readonly SettingsRow[];
  /** Without the box round the rows. */
  isPlain?: boolean;
}

/** Settings that belong together. */
export function SettingsBlock({ rows, isPlain = false }: Props) {
  return (
    <View style={isPlain ? styles.plain : styles.box}>
      {rows.map(({ id, ...row }) => (
        <Row key={id} {...row} />
      ))}
    </View>
  );
}

function Row({ icon, title, subtitle, end, onPress }: Omit<SettingsRow, 'id'>) {
  const content = (
    <>
      <ZImage source={icon} resizeMode="contain" style={styles.icon} />
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
      </View>
      {end}
    </>
  );
  if (!onPress) return <View style={styles.row}>{content}</View>;
  return (
    <SoundOpacityTouchable style={styles.row} onPress={onPress}>
      {content}
    </SoundOpacityTouchable>
  );
}

const styles = StyleSheet.create({
  box: {
    paddingVertical: moderateScale(SPACING.xtiny),
    paddingHorizontal: moderateScale(SPACING.small),
    borderRadius: moderateScale(SPACING.medium),
    backgroundColor: PALE_BLUE,
  },
  plain: { paddingHorizontal: moderateScale(SPACING.small) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(SPACING.small),
    minHeight: moderateScale(54),
    paddingVertical: moderateScale(SPACING.tiny),
  },
  icon: { width: moderateScale(30), height: moderateScale(30) },
  texts: { flex: 1 },
  title: { ...textObject('bold', 'small', 'text'), color: TEXT },
  subtitle: { ...textObject('regular', 'tiny', 'text'), color: GREY },
});
