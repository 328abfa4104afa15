import { useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { Analytics } from '#/core/analytics/Analytics';
import type { Animation } from '#/core/content/Animation';
import { stopAtDailyLimit } from '#/core/launchers/stopAtDailyLimit';
import { FileView } from '#/shared/FileView';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { roomScale, SPACING } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { TrackList, type TrackListHandle } from '#/shared/TrackList';
import { textObject } from '#/shared/typography';
import { Waiting } from '#/shared/Waiting';
import type { CollectionsScreenProps } from '../CollectionsStack';
import { ROOM_FOR_MENTOR, useMentorAction } from '../mentor/MentorContext';
import { useVisitReport } from '../useVisitReport';
import { ClipsPage } from './ClipsPage';
import { ClipTile } from './ClipTile';
import { type ClipItem, getSectionStarts, getType, getWidth, layOutClips } from './clipItems';
import type { ClipSection } from './clipSections';
import { SectionFlags } from './SectionFlags';
import { useClipSections } from './useClipSections';

/** All clips by section. The child can watch those again that it has won. */
export function AnimationsCollections({ navigation }: CollectionsScreenProps<'Gifs'>) {
  const { sections, hasFailed, retry } = useClipSections();
  const { left, right } = useSafeArea();
  const list = useRef<TrackListHandle>(null);
  const scrollX = useSharedValue(0);
  const items = useMemo(() => layOutClips(sections ?? []), [sections]);
  const isTutorial = useMentorAction('gifs');
  useVisitReport('animations');

  const openClip = (clip: Animation) => {
    const section = sections?.find(({ clips }) => clips.some(({ id }) => id === clip.id));
    if (!section || stopAtDailyLimit()) return;
    Analytics.reportEvent('collections_card_showed', { page_name: 'animations' });
    navigation.navigate('GifsPreview', { sectionId: section.id, clipId: Number(clip.id) });
  };
  const scrollToSection = (section: ClipSection) => {
    const index = items.findIndex(item => item.kind === 'header' && item.section === section);
    list.current?.scrollToIndex(index, { at: 'start', animated: false });
  };
  const renderItem = (item: ClipItem) =>
    item.kind === 'header' ? (
      <View style={styles.header}>
        <View style={styles.picture}>
          <FileView file={item.section.picture} resizeMode="cover" />
        </View>
        <Text style={styles.name}>{item.section.name}</Text>
      </View>
    ) : (
      <View style={styles.column}>
        {item.clips.map(clip => (
          <ClipTile key={`${clip.id}-${clip.opened}`} clip={clip} onPress={openClip} />
        ))}
      </View>
    );

  return (
    <ClipsPage>
      {items.length === 0 && <Waiting isOnDark hasFailed={hasFailed} onRetry={retry} style={styles.waiting} />}
      {sections && items.length > 0 && (
        <>
          <TrackList
            ref={list}
            items={items}
            getType={getType}
            getWidth={getWidth}
            renderItem={renderItem}
            scrollX={scrollX}
            start={left}
            end={roomScale(SPACING.medium) + right + (isTutorial ? ROOM_FOR_MENTOR : 0)}
          />
          <SectionFlags
            sections={sections}
            starts={getSectionStarts(items)}
            scrollX={scrollX}
            onPress={scrollToSection}
          />
        </>
      )}
    </ClipsPage>
  );
}

const styles = StyleSheet.create({
  waiting: { flex: 1 },
  header: { alignItems: 'center', gap: roomScale(SPACING.small), paddingTop: roomScale(SPACING.xhuge) },
  picture: {
    width: roomScale(150),
    height: roomScale(108),
    marginTop: roomScale(SPACING.tiny),
    borderRadius: roomScale(SPACING.small),
    overflow: 'hidden',
  },
  name: { ...textObject('bold', 'regular', 'header'), color: '#1D4A12', textAlign: 'center' },
  column: { paddingTop: roomScale(SPACING.xhuge) },
});
