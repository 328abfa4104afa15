import { StyleSheet } from 'react-native';
import { WEB_SITE_URL } from '#/core/config/editions';
import { useAppSelector } from '#/core/store/appStore';
import { captureException } from '#/platform/crashReports';
import { openAddress } from '#/platform/openAddress';
import { SoundOpacityTouchable } from '#/shared/SoundOpacityTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { useTrainingParams } from '../useTrainingParams';

/** Shows administrators the problem's id and opens its edit page. */
export function AdminHelper() {
  const { tenant } = useTrainingParams();
  const id = useAppSelector(state => state.training.problem?.id);
  const onPress = () => {
    const space = tenant ? `${tenant}/` : '';
    openAddress(`${WEB_SITE_URL}/2.0/admin/${space}problem/${id}/edit`).catch(captureException);
  };
  return (
    <SoundOpacityTouchable style={styles.badge} onPress={onPress}>
      <Text style={styles.id}>{id}</Text>
    </SoundOpacityTouchable>
  );
}

const styles = StyleSheet.create({
  badge: { position: 'absolute', zIndex: 10, top: moderateScale(SPACING.small), right: moderateScale(SPACING.small) },
  id: textObject('regular', 'small'),
});
