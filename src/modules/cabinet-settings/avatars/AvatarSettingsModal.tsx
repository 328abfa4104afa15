import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Choices } from '#/core/account/Choices';
import { Analytics } from '#/core/analytics/Analytics';
import { i18n, useTranslation } from '#/core/language/i18n';
import type { ModalProps } from '#/core/modals/modals';
import { useAppSelector } from '#/core/store/appStore';
import { AvatarPicture } from '#/shared/catalogue/AvatarPicture';
import { LIGHT_GREEN, TEXT } from '#/shared/colors';
import { FramedModal } from '#/shared/FramedModal';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { Waiting } from '#/shared/Waiting';
import { ZBasicTabs } from '#/shared/ZBasicTabs';
import { ZImage } from '#/shared/ZImage';
import { useModalData } from '#/shell/useModalData';
import { type Avatar, avatarSettingsQuery, type Border, isLocked } from './avatars';
import { LockedCell } from './LockedCell';

const TABS = [
  { id: 'avatars', name: () => i18n.t('settings:SettingsScreen.modals.avatarSettings.avatarTab') },
  { id: 'borders', name: () => i18n.t('settings:SettingsScreen.modals.avatarSettings.borderTab') },
];

/** The child's avatars and borders. A press on one is saved and shown at once. */
export function AvatarSettingsModal({ onClose }: ModalProps) {
  const { t } = useTranslation();
  const { trigger } = useModalData<'AvatarSettingsModal'>();
  const user = useAppSelector(state => state.auth.user);
  const { data, isError, refetch } = useQuery(avatarSettingsQuery(user?.userId ?? 0));
  const [tab, setTab] = useState(TABS[0]);
  /** The place of the locked border whose explanation is open. */
  const [openPlace, setOpenPlace] = useState<number>();
  const wornBorder = user?.avatarBorderUrl ?? '';
  const showsBorders = tab.id === 'borders';

  const reportTab = useEffectEvent((event: string) => Analytics.reportEvent(event, { trigger }));
  useEffect(() => {
    reportTab(showsBorders ? 'profile_settings_frame_showed' : 'profile_settings_avatar_showed');
  }, [showsBorders]);

  const chooseAvatar = (avatar: Avatar) => {
    if (avatar.url === user?.avatar) return;
    Choices.choose('avatar', avatar);
    Analytics.reportEvent('avatar_changed', { trigger });
  };
  const chooseBorder = (border: Border) => {
    if (border.url === wornBorder) return;
    Choices.choose('border', border);
    Analytics.reportEvent('frame_changed', { trigger });
  };

  const renderBorder = (border: Border, place: number) => {
    if (isLocked(border)) {
      return (
        <LockedCell
          key={border.id}
          level={border.level}
          place={place}
          isOpen={openPlace === place}
          canOpen={openPlace === undefined}
          onOpen={() => setOpenPlace(place)}
          onHidden={() => setOpenPlace(latest => (latest === place ? undefined : latest))}
        />
      );
    }
    const name = `${TABS[1].name()} ${border.id ?? 0}`;
    return (
      <Cell key={border.id} name={name} isSelected={border.url === wornBorder} onPress={() => chooseBorder(border)}>
        <AvatarPicture avatar={user?.avatar ?? ''} border={border.url} borderScale={56 / 36} style={styles.framed} />
      </Cell>
    );
  };

  return (
    <FramedModal accessibilityLabel={t('settings:SettingsScreen.modals.avatarSettings.avatarTab')} onClose={onClose}>
      <View style={styles.content}>
        <ZBasicTabs
          tabs={TABS}
          activeTab={tab}
          setActiveTab={setTab}
          wrapperStyles={styles.tabs}
          activeTabStyle={styles.activeTab}
          textStyles={styles.tabText}
          activeTextStyles={styles.activeTabText}
        />
        {data ? (
          <ScrollView key={tab.id} bounces={false} role="radiogroup" contentContainerStyle={styles.grid}>
            {showsBorders
              ? data.borders.map(renderBorder)
              : data.avatars.map(avatar => (
                  <Cell
                    key={avatar.id}
                    name={`${t('settings:SettingsScreen.modals.avatarSettings.avatarTab')} ${avatar.id}`}
                    isSelected={avatar.url === user?.avatar}
                    onPress={() => chooseAvatar(avatar)}
                  >
                    <AvatarPicture avatar={avatar.url} style={styles.avatar} />
                  </Cell>
                ))}
          </ScrollView>
        ) : (
          <Waiting isOnDark hasFailed={isError} onRetry={refetch} style={styles.waiting} />
        )}
      </View>
    </FramedModal>
  );
}

interface CellProps {
  name: string;
  isSelected: boolean;
  onPress: () => void;
  children: React.ReactNode;
}

function Cell({ name, isSelected, onPress, children }: CellProps) {
  return (
    <SoundTouchable
      role="radio"
      aria-checked={isSelected}
      accessibilityLabel={name}
      style={styles.place}
      onPress={onPress}
    >
      <View style={[styles.cell, isSelected && styles.selected]}>
        {children}
        {isSelected && <ZImage source={require('../images/check-badge-24@opt.png')} style={styles.check} />}
      </View>
    </SoundTouchable>
  );
}

const styles = StyleSheet.create({
  content: { height: moderateScale(260), paddingTop: moderateScale(SPACING.regular) },
  tabs: { alignSelf: 'center', width: moderateScale(2 * 185), backgroundColor: '#230D63' },
  activeTab: { borderRadius: moderateScale(27), backgroundColor: 'white' },
  tabText: { color: 'white' },
  activeTabText: { color: TEXT },
  waiting: { flex: 1 },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingVertical: moderateScale(SPACING.small),
    paddingHorizontal: moderateScale(SPACING.small),
  },
  place: { width: `${100 / 6}%`, height: moderateScale(72), padding: moderateScale(SPACING.xtiny) },
  cell: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: moderateScale(2),
    borderRadius: moderateScale(16),
    borderColor: '#5B31D4',
    backgroundColor: '#5B31D4',
  },
  selected: { borderColor: LIGHT_GREEN, backgroundColor: '#321D73' },
  check: {
    position: 'absolute',
    zIndex: 6,
    top: moderateScale(-4),
    right: moderateScale(-2),
    width: moderateScale(20),
    height: moderateScale(20),
  },
  avatar: { width: moderateScale(50), height: moderateScale(50) },
  framed: { width: moderateScale(36), height: moderateScale(36) },
});
