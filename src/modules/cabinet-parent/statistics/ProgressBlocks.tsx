import { StyleSheet, View } from 'react-native';
import { InfoTabsNames } from '#/core/enums';
import { useAppSelector } from '#/core/store/appStore';
import { SoundOpacityTouchable } from '#/shared/SoundOpacityTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import { useTranslation } from '#/shell/i18n';
import { INK } from '../colors';
import { useZoneNavigation } from '../zoneRoutes';
import { CATEGORIES } from './categories';
import { DurationBar } from './DurationBar';
import { getCategoriesTotalDuration } from './durations';

/** What the selected day's time went to. Rows with something to tell open it. */
export function ProgressBlocks() {
  const navigation = useZoneNavigation();
  const durationStats = useAppSelector(state => state.parentZone.calendarInfo.selectedDayState?.durationStats);
  const totals = getCategoriesTotalDuration(durationStats);
  return (
    <View>
      {CATEGORIES.map(category => {
        const duration = totals[category.id];
        const opens = category.id !== InfoTabsNames.OTHER && duration > 0;
        return (
          <CategoryRow
            key={category.id}
            {...category}
            duration={duration}
            onPress={opens ? () => navigation.navigate('CourseFullInfo', { type: category.id }) : undefined}
          />
        );
      })}
    </View>
  );
}

type RowProps = (typeof CATEGORIES)[number] & { duration: number; onPress?: () => void };

function CategoryRow({ id, color, image, duration, onPress }: RowProps) {
  const { t } = useTranslation();
  return (
    <SoundOpacityTouchable disabled={!onPress} style={styles.row} onPress={onPress}>
      <View style={[styles.tile, { backgroundColor: color }]}>
        <ZImage source={image} style={styles.image} />
      </View>
      <View style={styles.middle}>
        <Text style={styles.title}>{t(`personal:calendar.DayInfo.${id}`)}</Text>
        <DurationBar durationInSeconds={duration} />
      </View>
      {onPress && <ZImage source={require('#/shared/images/chevron-right-24@opt.png')} style={styles.arrow} />}
    </SoundOpacityTouchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: moderateScale(9) },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: moderateScale(54),
    height: moderateScale(54),
    marginRight: moderateScale(SPACING.small),
    borderRadius: moderateScale(SPACING.regular),
  },
  image: { width: moderateScale(44), height: moderateScale(44) },
  middle: { flex: 1, gap: moderateScale(SPACING.tiny) },
  title: { ...textObject('bold', 'regular'), color: INK },
  arrow: { width: moderateScale(24), height: moderateScale(24) },
});
