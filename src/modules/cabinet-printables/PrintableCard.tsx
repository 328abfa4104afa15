import { useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Analytics } from '#/core/analytics/Analytics';
import { openServerLink } from '#/core/http/openServerLink';
import { useTranslation } from '#/core/language/i18n';
import { SHOWCASE_PICTURE_HEIGHT } from '#/core/training/keepPicture';
import { MaterialApi } from '#/core/training/MaterialApi';
import { useKeptPicture } from '#/core/training/useKeptPicture';
import { showAlert } from '#/platform/alert';
import { captureException } from '#/platform/crashReports';
import { INK } from '#/shared/colors';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZSmartAsset } from '#/shared/ZSmartAsset';
import type { MaterialRecord } from '#contract/course';

interface Props {
  material: MaterialRecord;
  style?: StyleProp<ViewStyle>;
}

/** A worksheet; a press opens its file outside the app, where it can be printed. */
export function PrintableCard({ material, style }: Props) {
  const { id, name, description, preview } = material;
  const picture = useKeptPicture(preview?.url, SHOWCASE_PICTURE_HEIGHT);
  const { t } = useTranslation();
  const isOpening = useRef(false);

  const onCardPress = async () => {
    if (isOpening.current) return;
    isOpening.current = true;
    try {
      await openServerLink(MaterialApi.downloadMaterial(id).then(({ link }) => link));
      Analytics.reportEvent('worksheets_downloaded', { id });
    } catch (error) {
      captureException(error);
      showAlert(t('personal:certificates.Certificate.somethingWentWrong'));
    } finally {
      isOpening.current = false;
    }
  };

  return (
    <SoundTouchable accessibilityLabel={name} style={style} onPress={onCardPress}>
      <View style={styles.panel}>
        <View style={styles.picture}>
          <ZSmartAsset url={picture} resizeMode="cover" />
        </View>
        <View style={styles.texts}>
          <Text style={styles.title}>{name}</Text>
          <Text style={styles.subtitle}>{description}</Text>
        </View>
      </View>
    </SoundTouchable>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1, overflow: 'hidden', borderRadius: moderateScale(SPACING.regular), backgroundColor: 'white' },
  // A narrow card shows the whole picture. On a wide one its upper and lower edges are cut off.
  picture: { width: '100%', aspectRatio: 3 / 2, maxHeight: moderateScale(102) },
  texts: { gap: moderateScale(SPACING.tiny), padding: moderateScale(SPACING.small) },
  title: { ...textObject('bold', 'small'), color: INK },
  subtitle: { ...textObject('regular', 'small', 'text'), color: '#6F6690' },
});
