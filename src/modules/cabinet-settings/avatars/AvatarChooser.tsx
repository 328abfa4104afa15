import { useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Choices } from '#/core/account/Choices';
import { Analytics } from '#/core/analytics/Analytics';
import { OtherTriggers } from '#/core/enums';
import { useTranslation } from '#/core/language/i18n';
import { useAppSelector } from '#/core/store/appStore';
import { AvatarPicture } from '#/shared/catalogue/AvatarPicture';
import { DEEP_GREEN, GREEN, PALE_BLUE, RED, TEXT } from '#/shared/colors';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';
import { Waiting } from '#/shared/Waiting';
import { ZButton } from '#/shared/ZButton';
import { ZImage } from '#/shared/ZImage';
import { resetNewAvatarsBorder } from '#/shell/AvatarBorderService';
import { type Avatar, avatarSettingsQuery, type Border, isLocked } from './avatars';

const TRIGGER = { trigger: OtherTriggers.MENU_EDIT_PROFILE_BUTTON };

interface Props {
  showsBorders: boolean;
  onClose: () => void;
}

/** Shows the avatars or the borders, and a button that saves what was chosen in both lists. */
export function AvatarChooser({ showsBorders, onClose }: Props) {
  const { t } = useTranslation();
  const { bottom } = useSafeArea();
  const user = useAppSelector(state => state.auth.user);
  const { data, isError, refetch } = useQuery(avatarSettingsQuery(user?.userId ?? 0));
  const [avatar, setAvatar] = useState<Avatar>();
  const [border, setBorder] = useState<Border>();
  /** The last border pressed. A locked one is framed, too, but never worn. */
  const [framedBorder, setFramedBorder] = useState<Border>();
  const [isChanged, setChanged] = useState(false);
  const [areNewBordersSeen, setNewBordersSeen] = useState(false);
  const isLoaded = data !== undefined;

  useEffect(() => {
    if (!isLoaded) return;
    Analytics.reportEvent(showsBorders ? 'profile_settings_frame_showed' : 'profile_settings_avatar_showed', TRIGGER);
    if (!showsBorders) return;
    return () => {
      setNewBordersSeen(true);
      resetNewAvatarsBorder().catch(() => {
        // The borders are marked as new once more.
      });
    };
  }, [showsBorders, isLoaded]);

  if (!user) return null;
  if (!data) return <Waiting hasFailed={isError} onRetry={refetch} style={styles.waiting} />;
  const worn = {
    avatar: data.avatars.find(({ url }) => url === user.avatar),
    border: data.borders.find(({ url }) => url === (user.avatarBorderUrl ?? '')),
  };

  const save = () => {
    if (avatar && avatar !== worn.avatar) {
      Choices.choose('avatar', avatar);
      Analytics.reportEvent('avatar_changed', TRIGGER);
    }
    if (border && border !== worn.border) {
      Choices.choose('border', border);
      Analytics.reportEvent('frame_changed', TRIGGER);
    }
    onClose();
  };

  const framed = { avatar: avatar ?? worn.avatar, border: framedBorder ?? worn.border };
  return (
    <View style={styles.box}>
      <ScrollView
        key={String(showsBorders)}
        bounces={false}
        role="radiogroup"
        contentContainerStyle={[styles.grid, { paddingBottom: moderateScale(72) + bottom }]}
      >
        {showsBorders
          ? data.borders.map(item => (
              <BorderTile
                key={item.id}
                border={item}
                avatar={avatar?.url ?? user.avatar}
                isSelected={item === framed.border}
                isNew={!areNewBordersSeen && item.id !== null && data.newBorders.includes(item.id)}
                onPress={() => {
                  setFramedBorder(item);
                  if (!isLocked(item)) setBorder(item);
                  setChanged(!isLocked(item) && item !== worn.border);
                }}
              />
            ))
          : data.avatars.map(item => (
              <SoundTouchable
                key={item.id}
                role="radio"
                aria-checked={item === framed.avatar}
                accessibilityLabel={`${t('settings:SettingsScreen.modals.avatarSettings.avatarTab')} ${item.id}`}
                style={[styles.tile, item === framed.avatar && styles.selected]}
                onPress={() => {
                  setAvatar(item);
                  setChanged(item !== worn.avatar);
                }}
              >
                <AvatarPicture avatar={item.url} style={styles.avatar} />
              </SoundTouchable>
            ))}
      </ScrollView>
      {/* On Android a picture takes all touches, even with `pointerEvents: 'none'`. The view lets them through. */}
      <View style={styles.fade}>
        <ZImage source={require('../images/list-fade@opt.png')} resizeMode="stretch" style={styles.fadePicture} />
      </View>
      {isChanged && (
        <View style={[styles.save, { bottom: moderateScale(SPACING.small) + bottom }]}>
          <ZButton kind="xhuge" buttonColor={GREEN} borderColor={DEEP_GREEN} onPress={save}>
            <Text style={styles.saveText}>{t('cabinet:SearchCityModal.buttonText')}</Text>
          </ZButton>
        </View>
      )}
    </View>
  );
}

interface BorderTileProps {
  border: Border;
  /** The avatar to show inside the border. */
  avatar: string;
  isSelected: boolean;
  isNew: boolean;
  onPress: () => void;
}

function BorderTile({ border, avatar, isSelected, isNew, onPress }: BorderTileProps) {
  const { t } = useTranslation();
  const isClosed = isLocked(border);
  return (
    <SoundTouchable
      role="radio"
      aria-checked={isSelected}
      accessibilityLabel={
        isClosed
          ? t('settings:SettingsScreen.modals.avatarSettings.borderTooltipText', { level: border.level })
          : `${t('settings:SettingsScreen.modals.avatarSettings.borderTab')} ${border.id ?? 0}`
      }
      style={[styles.tile, isClosed && styles.locked, isSelected && styles.selected]}
      onPress={onPress}
    >
      {isClosed ? (
        <>
          <ZImage source={require('../images/lock-24@opt.png')} style={styles.lock} />
          <View style={[styles.badge, styles.level]}>
            <Text style={styles.badgeText}>{border.level}</Text>
          </View>
        </>
      ) : (
        <AvatarPicture avatar={avatar} border={border.url} style={styles.framedAvatar} />
      )}
      {isNew && !isClosed && (
        <View style={[styles.badge, styles.new]}>
          <Text style={[styles.badgeText, styles.newText]}>{t('cabinet:MessagesModal.chain.new')}</Text>
        </View>
      )}
    </SoundTouchable>
  );
}

const styles = StyleSheet.create({
  waiting: { flex: 1 },
  box: { flex: 1, alignSelf: 'stretch', marginTop: moderateScale(SPACING.tiny) },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignSelf: 'center',
    justifyContent: 'center',
    maxWidth: moderateScale(560),
    gap: moderateScale(SPACING.small),
    paddingTop: moderateScale(SPACING.small),
    paddingHorizontal: moderateScale(SPACING.small),
  },
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    width: moderateScale(72),
    height: moderateScale(72),
    borderWidth: moderateScale(3),
    borderRadius: moderateScale(20),
    borderColor: 'transparent',
  },
  avatar: { width: moderateScale(60), height: moderateScale(60) },
  framedAvatar: { width: moderateScale(44), height: moderateScale(44) },
  locked: { backgroundColor: PALE_BLUE },
  selected: { borderColor: '#6EC161' },
  lock: { width: moderateScale(30), height: moderateScale(30) },
  badge: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: moderateScale(24),
    height: moderateScale(18),
    paddingHorizontal: moderateScale(SPACING.tiny),
    borderRadius: moderateScale(9),
  },
  level: { bottom: moderateScale(-4), backgroundColor: '#FFEA2E' },
  new: { top: moderateScale(-6), right: moderateScale(-8), zIndex: 6, backgroundColor: RED },
  badgeText: { ...textObject('bold', 'tiny', 'header'), color: TEXT },
  newText: { color: 'white' },
  fade: { position: 'absolute', bottom: 0, width: '100%', height: moderateScale(60), pointerEvents: 'none' },
  fadePicture: { width: '100%', height: '100%' },
  saveText: { ...textObject('bold', 'regular', 'header'), color: 'white', textAlign: 'center' },
  save: { position: 'absolute', alignSelf: 'center', width: moderateScale(220) },
});
