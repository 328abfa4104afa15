/*
 * Shows the current league beside a panel with two bands: the league's name and a row of marks for
 * the leagues, then the stars earned against the number the next league takes. The star count and
 * the league list come from the store through selectors, while the current league and the next
 * goal are read by plain calls to `LevelService` during render. `LeagueMark` gets one league and
 * the current one, and picks its form by comparing their levels. Nothing here changes state; the
 * modal only reads, and `onClose` goes straight to the frame.
 */
import { StyleSheet, View } from 'react-native';
import type { ConfigLevel } from '#/core/config/Config';
import { LevelService } from '#/core/config/LevelService';
import { useTranslation } from '#/core/language/i18n';
import type { ModalProps } from '#/core/modals/modals';
import { useAppSelector } from '#/core/store/appStore';
import { humanizeNumber } from '#/core/utilities/humanizeNumber';
import { FramedModal } from '#/shared/FramedModal';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';
import { LEAGUE_INK } from './colors';

/** Explains the leagues: where the child stands and how many stars the next one takes. */
export function RatingGoalModal({ onClose }: ModalProps) {
  const { t, i18n } = useTranslation();
  // A missing user and a user without a star count both give 0, so the lower band has a number to
  // show in either case.
  const stars = useAppSelector(state => state.auth.user?.stars ?? 0);
  // The `?.` covers the whole chain: without a config this is undefined and the row of marks stays
  // empty, while the rest of the modal still shows. A config that is there must have `levels`.
  const leagues = useAppSelector(state => state.global.config?.levels.namedLevels);
  // `name` and `cardColor` are read from this below without a check, so the modal counts on
  // getting a level here even while `leagues` is undefined.
  const current = LevelService.getCurrentConfigLevel();

  // The left column keeps its third of the width even when the league has no `imageGoal`, so the
  // text doesn't shift. The label is put into capitals by the rules of the interface language,
  // because they differ: in Turkish, for example, "i" becomes "İ".
  return (
    <FramedModal onClose={onClose}>
      <View style={styles.row}>
        <View style={styles.left}>
          {current.imageGoal ? <ZImage source={current.imageGoal} style={styles.picture} resizeMode="contain" /> : null}
        </View>
        <View style={styles.right}>
          <Text role="heading" style={[textObject('bold', 'big', 'header'), styles.text]}>
            {t('cabinet:RatingGoalModal.title')}
          </Text>
          <Text style={[textObject('regular', 'small', 'text'), styles.text]}>{t('cabinet:RatingGoalModal.body')}</Text>
          <View style={styles.panel}>
            <View style={styles.band}>
              <View style={styles.line}>
                <Text style={[textObject('bold', 'small', 'header'), styles.text, styles.label]}>
                  {t('cabinet:RatingGoalModal.currentLeague').toLocaleUpperCase(i18n.language)}
                </Text>
                <View style={[styles.pill, { backgroundColor: current.cardColor.trim() }]}>
                  <Text style={[textObject('bold', 'small', 'header'), styles.league]}>{current.name}</Text>
                </View>
              </View>
              <View style={styles.line}>
                {leagues?.map(league => (
                  <LeagueMark key={league.level} league={league} current={current} />
                ))}
              </View>
            </View>
            <View style={[styles.line, styles.lowerBand]}>
              <Text style={[textObject('bold', 'small', 'header'), styles.text, styles.label]}>
                {t('cabinet:RatingGoalModal.nextLeague')}
              </Text>
              <ZImage source={require('./images/star-24@opt.png')} style={styles.star} />
              <Text style={[textObject('bold', 'regular', 'header'), styles.text]}>
                {humanizeNumber(stars)}
                <Text style={styles.slash}>/</Text>
                <Text style={styles.goal}>{humanizeNumber(LevelService.getNextUserLeagueStars())}</Text>
              </Text>
            </View>
          </View>
        </View>
      </View>
    </FramedModal>
  );
}

/** A league in the row of all leagues: the child's own one is a picture, the others are bars. */
function LeagueMark({ league, current }: { league: ConfigLevel; current: ConfigLevel }) {
  // Levels are compared by number, not by object, as the league and the current level are fetched
  // in different ways and needn't be the same object. With current level 3 and leagues 1 to 5,
  // league 3 is drawn as its picture, 1 and 2 as bars in their own colours, and 4 and 5 as violet
  // bars.
  if (league.level === current.level) return <ZImage source={league.image12} style={styles.mark} />;
  // Equality has been dealt with above, so whatever isn't greater here is a league already passed.
  // `trim` keeps stray spaces around a configured colour out of the style.
  const backgroundColor = league.level > current.level ? '#7F5FFF' : league.cardColor.trim();
  return <View style={[styles.bar, { backgroundColor }]} />;
}

/**
 * The sizes are worked out once, when the module loads. `panel` needs `overflow: 'hidden'`, as
 * `lowerBand` has a background with square corners that would otherwise stick out of the panel's
 * round ones. The radius of `bar` is half its height, which gives it round ends.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', padding: moderateScale(SPACING.regular) },
  left: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  right: { flex: 2, gap: moderateScale(SPACING.tiny) },
  picture: { width: moderateScale(132), height: moderateScale(192) },
  text: { color: 'white' },
  label: { flexShrink: 1 },
  panel: { overflow: 'hidden', borderRadius: moderateScale(SPACING.small), backgroundColor: '#4A2BA6' },
  band: { gap: moderateScale(SPACING.tiny), padding: moderateScale(SPACING.small) },
  lowerBand: {
    height: moderateScale(60),
    paddingHorizontal: moderateScale(SPACING.small),
    backgroundColor: '#5A38BC',
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(SPACING.tiny) },
  pill: {
    width: moderateScale(150),
    alignItems: 'center',
    paddingVertical: moderateScale(SPACING.tiny),
    borderRadius: moderateScale(SPACING.regular),
  },
  mark: { width: moderateScale(18), height: moderateScale(18) },
  bar: { width: moderateScale(10), height: moderateScale(6), borderRadius: moderateScale(3) },
  star: { width: moderateScale(SPACING.medium), height: moderateScale(SPACING.medium) },
  league: { color: LEAGUE_INK },
  slash: { color: '#B9ABF5' },
  goal: { color: '#FFE566' },
});
