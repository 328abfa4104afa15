/*
 * Lays two groups of buttons along the upper edge, the child's profile on the left and the
 * parents' zone on the right. Experiments, the age level and the available worksheets decide which
 * further buttons join them. The window's width is checked once, and `hasWords` tells the buttons
 * whether to show text or just their pictures. Most buttons only navigate; the one for developers
 * resets progress on the server first and then in the app.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { UserApi } from '#/core/account/UserApi';
import { useColoringReward } from '#/core/collections/useColoringReward';
import { usePresent } from '#/core/collections/usePresent';
import { CONFIG } from '#/core/config/ageLevels';
import { deviceEvents } from '#/core/deviceEvents';
import { useTranslation } from '#/core/language/i18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppDispatch, useAppSelector } from '#/core/store/appStore';
import { loadCollections } from '#/core/store/globalThunks';
import { getStoreUser, useExperiment } from '#/core/store/selectors';
import { DashboardService } from '#/core/training/DashboardService';
import { MaterialType } from '#/core/training/MaterialApi';
import { useMaterials } from '#/core/training/useMaterials';
import { captureException } from '#/platform/crashReports';
import { AvatarWithBorder } from '#/shared/catalogue/AvatarWithBorder';
import { ParentZoneButton } from '#/shared/catalogue/ParentZoneButton';
import { GREY } from '#/shared/colors';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { SoundOpacityTouchable } from '#/shared/SoundOpacityTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { ZImage } from '#/shared/ZImage';

/** Age levels that the categories are made for. */
const CATEGORY_LEVELS = [1, 4, 5];

/** The header has words only in windows of this width or more: in narrower ones they would run into each other. */
const WIDTH_FOR_WORDS = 640;

/** The top edge of the dashboard: who plays, the showcases and the way to the parents' zone. */
export function DashboardHeader() {
  const { left, right } = useSafeArea();
  const tl = useAppSelector(state => state.course.tl);
  // The two experiments stand for two looks of the same button: the first puts it, with small
  // text, beside the profile, the second, with larger text, into the right group.
  const isFirstLook = Boolean(useExperiment('showcasesCategoriesDashboard'));
  const isSecondLook = Boolean(useExperiment('showcasesCategoriesDashboardV2'));
  const hasPrintables = useExperiment('kPrintables');
  const isDeveloper = useExperiment('developerMode');
  // Exactly one look must be on. At level 4 with the first alone, the button is on the left; with
  // the second alone, on the right; with both or neither there is none. At level 2 it's missing
  // whatever the experiments say.
  const hasCategories = CATEGORY_LEVELS.includes(tl) && isFirstLook !== isSecondLook;
  const edge = moderateScale(SPACING.small);
  // The limit is scaled like the sizes of the buttons, so it grows along with the room that they
  // need. The hook renders the header again when the window changes, for example on rotation.
  const hasWords = useWindowDimensions().width >= moderateScale(WIDTH_FOR_WORDS);

  // The insets are added to the spacing on both sides, so the groups stay clear of notches and
  // rounded corners.
  return (
    <View style={[styles.bar, { left: edge + left, right: edge + right }]}>
      <View style={styles.group}>
        <ProfileAvatarWithLvl hasWords={hasWords} />
        {hasCategories && isFirstLook && <CategoriesButton hasWords={hasWords} />}
      </View>
      <View style={styles.group}>
        {Boolean(hasPrintables) && <PrintablesButton hasWords={hasWords} />}
        {hasCategories && isSecondLook && <CategoriesButton isLarge hasWords={hasWords} />}
        <View>
          <ParentZoneButton fromDashboard />
          {Boolean(isDeveloper) && <ResetButton />}
        </View>
      </View>
    </View>
  );
}

/**
 * Without words the button has just a picture, so the child's name becomes its accessibility
 * label. With words the texts inside name it. The active topic is read at the press and not while
 * rendering, because it's a plain property whose changes don't render the header again.
 */
function ProfileAvatarWithLvl({ hasWords }: { hasWords: boolean }) {
  // Undefined while nobody is signed in; the button then shows no name but still works.
  const name = useAppSelector(state => state.auth.user?.getFirstName());
  return (
    <SoundOpacityTouchable
      testID="profile"
      accessibilityLabel={hasWords ? undefined : name}
      onPress={() => NavigationService.navigate('Profile', { theme_id: DashboardService.activeTopicId })}
    >
      <View style={styles.profile}>
        <AvatarWithBorder style={styles.avatar} />
        {hasWords && (
          <View style={styles.profileText}>
            <Text numberOfLines={2} style={styles.name}>
              {name}
            </Text>
            <TlTile />
          </View>
        )}
      </View>
    </SoundOpacityTouchable>
  );
}

function TlTile() {
  const { t } = useTranslation();
  const tl = useAppSelector(state => state.course.tl);
  // The row is looked up by its `tl` and not by its position in the list. A level without a row
  // leaves the text empty.
  return <Text style={styles.age}>{CONFIG.find(row => row.tl === tl)?.title(t)}</Text>;
}

/**
 * The label is set in both cases, since in narrow windows there is no text that could name the
 * button. `isLarge` changes the text alone, not the picture.
 */
function CategoriesButton({ hasWords, isLarge = false }: { hasWords: boolean; isLarge?: boolean }) {
  const { t } = useTranslation();
  return (
    <SoundOpacityTouchable
      accessibilityLabel={t('course:CategoriesScreen.allCategories')}
      onPress={() => NavigationService.navigate('Categories')}
    >
      <View style={styles.entry}>
        <ZImage source={require('../images/categories-30@opt.png')} style={styles.categoriesIcon} />
        {hasWords && (
          <Text style={isLarge ? styles.entryText : styles.smallEntryText}>
            {t('course:CategoriesScreen.allCategories')}
          </Text>
        )}
      </View>
    </SoundOpacityTouchable>
  );
}

/** Leads to the worksheets to print. It is missing when there are none for the child's age. */
function PrintablesButton({ hasWords }: { hasWords: boolean }) {
  const { t } = useTranslation();
  // Has to be called before the early return below, as hooks must run in the same order on each
  // render. While the list is empty the button takes no room in its group.
  const { filteredMaterials } = useMaterials({ type: MaterialType.PRINTABLE });
  if (filteredMaterials.length === 0) return null;
  return (
    <SoundOpacityTouchable
      accessibilityLabel={t('course:PrintablesScreen.printables')}
      onPress={() => NavigationService.navigate('Printables')}
    >
      <View style={styles.entry}>
        <ZImage
          source={require('../images/printables-icon@opt.png')}
          resizeMode="contain"
          style={styles.printablesIcon}
        />
        {hasWords && <Text style={styles.entryText}>{t('course:PrintablesScreen.printables')}</Text>}
      </View>
    </SoundOpacityTouchable>
  );
}

/** For developers: resets the child's progress. */
function ResetButton() {
  // These hooks are the reason for a separate component: they run only where developer mode
  // renders the button.
  const dispatch = useAppDispatch();
  const present = usePresent();
  const coloring = useColoringReward();
  // The order matters. The server comes first, so if it fails nothing in the app is reset and the
  // error goes to `captureException`. Then the course is told to refresh, and both rewards are
  // reset side by side. The collections are loaded last, once both resets are done; if one of them
  // fails, this step is skipped.
  const onProgressReset = async () => {
    // Read from the store at the press, so it's the current child's card. Without one there is
    // nothing to reset.
    const cardId = getStoreUser()?.cardId;
    if (!cardId) return;
    await UserApi.resetUserProgress({ cardId, force: true });
    deviceEvents.emit('refresh-course', undefined);
    await Promise.all([coloring.hardReset(), present.hardReset()]);
    await dispatch(loadCollections());
  };
  return (
    <SoundOpacityTouchable onPress={() => onProgressReset().catch(captureException)}>
      <View style={styles.reset}>
        <Text style={styles.resetText}>Reset Progress</Text>
      </View>
    </SoundOpacityTouchable>
  );
}

/**
 * The shape shared by the profile and the two entries. `as const` keeps 'row' and 'center' as
 * literal types; as plain strings they wouldn't fit the style types after spreading.
 */
const pill = {
  flexDirection: 'row',
  alignItems: 'center',
  height: moderateScale(36),
  borderRadius: moderateScale(24),
  backgroundColor: 'rgba(0,0,0,0.2)',
} as const;

/**
 * `profile` clears the pill's height after the spread, since the avatar's 48 units don't fit into
 * 36; the order of the two is essential. The radius of 24 is half of the avatar's size, so the
 * pill's end follows its curve. `box-none` on the bar and its groups lets touches in the gaps
 * reach what lies beneath.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    zIndex: 11,
    top: moderateScale(SPACING.small),
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  group: { flexDirection: 'row', gap: moderateScale(SPACING.small), pointerEvents: 'box-none' },
  profile: { ...pill, zIndex: 10, height: undefined },
  avatar: { width: moderateScale(48), height: moderateScale(48) },
  profileText: {
    width: moderateScale(91),
    marginHorizontal: moderateScale(18),
    paddingVertical: moderateScale(6),
    gap: moderateScale(6),
  },
  name: { ...textObject('bold', 'tiny', 'header'), color: 'white' },
  age: { ...textObject('regular', 'tiny', 'header'), color: 'white' },
  entry: { ...pill, paddingHorizontal: moderateScale(12), gap: moderateScale(6) },
  entryText: { ...textObject('bold', 'small', 'header'), color: 'white' },
  smallEntryText: { ...textObject('bold', 'tiny', 'header'), color: 'white' },
  categoriesIcon: { width: moderateScale(30), height: moderateScale(30) },
  printablesIcon: { width: moderateScale(42), height: moderateScale(36) },
  reset: {
    alignItems: 'center',
    justifyContent: 'center',
    height: moderateScale(36),
    marginTop: moderateScale(6),
    borderRadius: moderateScale(18),
    backgroundColor: 'white',
  },
  resetText: { ...textObject('bold', 'tiny', 'header'), color: GREY },
});
