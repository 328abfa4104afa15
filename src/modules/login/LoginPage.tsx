import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useTranslation } from '#/core/language/i18n';
import { TEXT } from '#/shared/colors';
import { useGoBack } from '#/shared/hooks/useGoBack';
import { usePressDown } from '#/shared/hooks/usePressDown';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage, type ZImageProps } from '#/shared/ZImage';

interface Props {
  image: ZImageProps['source'];
  title: string;
  children: ReactNode;
}

/** The frame of every page here: an arrow back, a picture, a title, and below them what there is to do. */
export function LoginPage({ image, title, children }: Props) {
  const { top, bottom } = useSafeArea();
  const { height } = useWindowDimensions();
  // Tall screens start lower, but never so low that a keyboard hides the fields.
  const air = Math.max(0, (height - FULL_HEIGHT) / 2);
  return (
    <View style={styles.page}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        alwaysBounceVertical={false}
        contentContainerStyle={[styles.content, { paddingTop: top + TOP + air, paddingBottom: bottom + TOP }]}
      >
        <ZImage source={image} style={styles.picture} />
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {children}
      </ScrollView>
      <BackArrow top={top} />
    </View>
  );
}

function BackArrow({ top }: { top: number }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const handlers = usePressDown(useGoBack());
  if (!navigation.canGoBack()) return null;
  return (
    <SoundTouchable accessibilityLabel={t('shared:back')} style={[styles.arrow, { top: top + GAP }]} {...handlers}>
      <ZImage source={require('./images/back-30@opt.png')} style={styles.arrowPicture} />
    </SoundTouchable>
  );
}

const GAP = moderateScale(SPACING.tiny);
const TOP = moderateScale(SPACING.medium);
/** The height of the page with the most content. */
const FULL_HEIGHT = moderateScale(640);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFF' },
  content: {
    flexGrow: 1,
    alignSelf: 'center',
    alignItems: 'center',
    width: '100%',
    maxWidth: moderateScale(360),
    paddingHorizontal: moderateScale(SPACING.medium),
  },
  picture: { width: moderateScale(96), height: moderateScale(96) },
  title: {
    ...textObject('bold', 'big', 'header'),
    marginVertical: moderateScale(SPACING.small),
    color: TEXT,
    textAlign: 'center',
  },
  arrow: { position: 'absolute', left: GAP, padding: moderateScale(9) },
  arrowPicture: { width: moderateScale(30), height: moderateScale(30) },
});
