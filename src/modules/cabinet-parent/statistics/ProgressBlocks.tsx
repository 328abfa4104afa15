import { StyleSheet, View } from 'react-native';
import { InfoTabsNames } from '#/core/enums';
import { useTranslation } from '#/core/language/i18n';
import { useAppSelector } from '#/core/store/appStore';
import { moderateScale } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { BarRow, Tile } from '../BarRow';
import { useZoneNavigation } from '../zoneRoutes';
import { CATEGORIES } from './categories';
import { getCategoriesTotalDuration, getDurationText, SECONDS_IN_MINUTE } from './durations';

/** Seconds that fill a bar. */
const FULL = 15 * SECONDS_IN_MINUTE;

/**
 * How long the child spent on each category on the selected day. A press on a row opens its details, if there are any.
 */
export function ProgressBlocks() {
  const { t } = useTranslation();
  const navigation = useZoneNavigation();
  const { date, selectedDayState } = useAppSelector(state => state.parentZone.calendarInfo);
  const totals = getCategoriesTotalDuration(selectedDayState?.durationStats);
  return (
    <View>
      {CATEGORIES.map(({ id, color, image }) => {
        const duration = totals[id];
        const opens = id !== InfoTabsNames.OTHER && duration > 0;
        return (
          <BarRow
            key={id}
            picture={
              <Tile color={color}>
                <ZImage source={image} style={styles.image} />
              </Tile>
            }
            title={t(`personal:calendar.DayInfo.${id}`)}
            value={(duration / FULL) * 100}
            text={date ? getDurationText(duration) : ''}
            color="#FFDF60"
            onPress={opens ? () => navigation.navigate('CourseFullInfo', { type: id }) : undefined}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({ image: { width: moderateScale(44), height: moderateScale(44) } });
