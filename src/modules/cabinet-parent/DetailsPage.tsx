import type { ReactNode } from 'react';
import { FlatList, type FlatListProps, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/language/i18n';
import { GREY, TEXT } from '#/shared/colors';
import { useGoBack } from '#/shared/hooks/useGoBack';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { SoundOpacityTouchable } from '#/shared/SoundOpacityTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';

type Props<Item> = Partial<Omit<FlatListProps<Item>, 'ListHeaderComponent'>> & {
  /** Shown above the list. A page without a list shows only this. */
  children?: ReactNode;
};

const NOTHING: never[] = [];

/** A page that a tab opens: one column, which scrolls below the back button. */
export function DetailsPage<Item>({
  children,
  data = NOTHING,
  renderItem = null,
  contentContainerStyle,
  ...props
}: Props<Item>) {
  const { top, bottom } = useSafeArea();
  const edges = { paddingTop: moderateScale(60) + top, paddingBottom: moderateScale(60) + bottom };
  return (
    <View style={styles.page}>
      <FlatList
        bounces={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        {...props}
        data={data}
        renderItem={renderItem}
        ListHeaderComponent={<View style={styles.header}>{children}</View>}
        contentContainerStyle={[styles.content, edges, contentContainerStyle]}
      />
      <View style={styles.bar}>
        <BackButton />
      </View>
    </View>
  );
}

/** Goes one screen back. The button keeps clear of the system's bar. */
export function BackButton() {
  const { t } = useTranslation();
  const { top } = useSafeArea();
  const goBack = useGoBack();
  return (
    <SoundOpacityTouchable
      accessibilityLabel={t('shared:back')}
      style={[styles.back, { marginTop: top }]}
      onPress={goBack}
    >
      <ZImage source={require('./images/back-icon-24@opt.png')} style={styles.arrow} />
    </SoundOpacityTouchable>
  );
}

interface TitleProps {
  /** Shown on a tile with the colour `color`. */
  picture?: ReactNode;
  color?: string;
  title: string;
  subtitle?: string;
}

/** The head of a page, which tells what the page is about. */
export function PageTitle({ picture, color, title, subtitle }: TitleProps) {
  return (
    <View style={styles.about}>
      {picture && <View style={[styles.tile, { backgroundColor: color }]}>{picture}</View>}
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  // Wide lines are hard to read, so that the column doesn't fill a tablet.
  content: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: moderateScale(420),
    paddingHorizontal: moderateScale(SPACING.regular),
  },
  header: { gap: moderateScale(SPACING.regular), marginBottom: moderateScale(SPACING.small) },
  bar: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: 'white' },
  back: {
    justifyContent: 'center',
    width: moderateScale(72),
    height: moderateScale(48),
    paddingLeft: moderateScale(SPACING.small),
  },
  arrow: { width: moderateScale(24), height: moderateScale(24) },
  about: { alignItems: 'center', gap: moderateScale(SPACING.tiny) },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: moderateScale(78),
    height: moderateScale(78),
    marginBottom: moderateScale(SPACING.tiny),
    overflow: 'hidden',
    borderRadius: moderateScale(SPACING.big),
  },
  title: { ...textObject('bold', 'big'), color: TEXT, textAlign: 'center' },
  subtitle: { ...textObject('regular', 'small', 'text'), color: GREY, textAlign: 'center' },
});
