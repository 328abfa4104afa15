import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { Analytics } from '#/core/analytics/Analytics';
import type { Collection } from '#/core/collections/Collection';
import type { CollectionCard } from '#/core/collections/CollectionCard';
import { CollectionsService } from '#/core/collections/CollectionsService';
import { getCardArtwork } from '#/core/collections/cardArtwork';
import { getHeroCollections } from '#/core/collections/getHeroCollections';
import { useAppSelector } from '#/core/store/appStore';
import { useExperiment } from '#/core/store/selectors';
import { Present } from '#/modules/cabinet-dashboard';
import { AssetsService, inFolder } from '#/shared/AssetsService';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { SoundService } from '#/shared/SoundService';
import { moderateScale, roomScale, SPACING } from '#/shared/scaling';
import { TrackList, type TrackListHandle } from '#/shared/TrackList';
import { CardPreview } from '../CardPreview';
import { CollectionsLoader } from '../CollectionsLoader';
import { CornerClose } from '../CornerClose';
import { isMentorSpeaking } from '../mentor/isMentorSpeaking';
import { ROOM_FOR_MENTOR, useMentorAction } from '../mentor/MentorContext';
import { useVisitReport } from '../useVisitReport';
import { CollectionPanel } from './CollectionPanel';
import { CollectionSticker } from './CollectionSticker';
import { getHeroLook } from './collectionConfig';
import { HeroFlags } from './HeroFlags';
import { getAdvance, getLayer, getType, getWidth, layOutHeroes, type StripItem } from './stripItems';
import { useWonStickers } from './useWonStickers';

/** The heroes side by side, each with the stickers that the child has of it. */
export function HeroesCollections() {
  const collections = useAppSelector(state => state.global.collections);
  const heroes = useMemo(() => getHeroCollections(collections), [collections]);
  const isReady = heroes.length > 0;
  const hasPresents = useExperiment('presentFunctionality');
  const shelf = SHELF + useSafeArea().right;
  const scrollX = useSharedValue(0);
  const strip = useRef<TrackListHandle>(null);
  const [preview, setPreview] = useState<CollectionCard>();

  const isTutorial = useMentorAction('heroes');
  useGreeting(isTutorial);
  useVisitReport('heroes', { details: () => ({ hero_type: heroes[0]?.id }), isShown: isReady });
  useForgetNews(heroes);
  useEffect(() => fetchStrip(heroes), [heroes]);

  const layout = useMemo(() => layOutHeroes(heroes), [heroes]);
  const findCard = (id: number) =>
    layout.findIndex(item => item.kind === 'column' && item.cards.some(card => card.id === id));
  const scrollToHero = (hero: Collection, animated: boolean) => {
    const index = layout.findIndex(item => item.kind === 'panel' && item.collection.id === hero.id);
    strip.current?.scrollToIndex(index, { at: 'start', animated });
  };
  const won = useWonStickers(heroes, scrollX, id => strip.current?.scrollToIndex(findCard(id)));
  const { isLocked, revealedId, finishReveal } = won;
  const items = useMemo(
    () =>
      layout.map(item =>
        item.kind === 'column' && item.cards.some(({ id }) => id === revealedId) ? { ...item, revealedId } : item,
      ),
    [layout, revealedId],
  );

  // Who has just bought a sticker begins at its hero.
  const [firstHeroId] = useState(() => CollectionsService.lastOpenedSituationalCollection?.collectionId);
  const begin = useEffectEvent(() => {
    const hero = heroes.find(({ id }) => id === firstHeroId);
    if (hero) scrollToHero(hero, false);
  });
  useEffect(() => {
    if (isReady) begin();
  }, [isReady]);

  const openHero = (hero: Collection) => {
    if (isLocked) return;
    Analytics.reportEvent('collections_screen_showed', { hero_type: hero.id, page_name: 'heroes' }, ['appsFlyer']);
    if (!isMentorSpeaking()) SoundService.playCollectionSound(getHeroLook(hero.id).sound);
    scrollToHero(hero, true);
  };
  const openPreview = (card: CollectionCard) => {
    Analytics.reportEvent('collections_card_showed', { page_name: 'heroes' });
    setPreview(card);
  };
  const renderItem = (item: StripItem) =>
    item.kind === 'panel' ? (
      <CollectionPanel collection={item.collection} previous={item.previous} />
    ) : (
      <View style={styles.column}>
        {item.cards.map(card => (
          <CollectionSticker
            key={card.id}
            card={card}
            isRevealed={card.id === item.revealedId}
            onRevealed={finishReveal}
            openPreview={openPreview}
          />
        ))}
        {item.cards.length === 1 && <View style={styles.room} />}
      </View>
    );

  return (
    <View style={styles.screen}>
      {isReady ? (
        <>
          <TrackList
            ref={strip}
            items={items}
            getType={getType}
            getWidth={getWidth}
            getAdvance={getAdvance}
            getLayer={getLayer}
            renderItem={renderItem}
            scrollX={scrollX}
            start={0}
            end={isTutorial ? ROOM_FOR_MENTOR - SHELF : 0}
            isLocked={isLocked}
            style={{ right: shelf }}
          />
          <HeroFlags heroes={heroes} scrollX={scrollX} onPress={openHero} />
        </>
      ) : (
        <CollectionsLoader />
      )}
      <CornerClose />
      {hasPresents && (
        <View style={[styles.present, { width: shelf }]}>
          <Present />
        </View>
      )}
      {preview && (
        <CardPreview
          key={preview.id}
          picture={preview.background}
          width={270}
          height={300}
          onClose={() => setPreview(undefined)}
        />
      )}
    </View>
  );
}

/** The collections' voice, or that of the hero whose sticker was just bought; the mentor goes first. */
function useGreeting(isTutorial: boolean): void {
  const greet = useEffectEvent(() => {
    if (isTutorial || isMentorSpeaking()) return;
    const bought = CollectionsService.lastOpenedSituationalCollection;
    CollectionsService.lastOpenedSituationalCollection = null;
    SoundService.playCollectionSound(getHeroLook(bought?.collectionId ?? 1).sound);
  });
  useEffect(() => SoundService.initCollectionSounds(() => greet()), []);
}

/** Only the part in view is drawn. The rest comes meanwhile, and is there when the child looks on without a network. */
function fetchStrip(heroes: readonly Collection[]): void {
  if (heroes.length === 0) return;
  const looks = heroes.map(({ id }) => getHeroLook(id));
  const stickers = heroes.flatMap(({ cards }) => cards.flatMap(({ id }) => getCardArtwork(id)?.preview ?? []));
  const pictures = [...looks.flatMap(({ flag, bg, tail, image }) => [flag, bg, tail, image.source]), ...stickers];
  AssetsService.registerPack(STRIP, {}, inFolder('pictures', pictures));
  AssetsService.preloadAssetPack(STRIP);
}

const STRIP = 'heroes';

/** What was revealed in this visit is no news in the next one. */
function useForgetNews(heroes: readonly Collection[]): void {
  const forget = useEffectEvent(() => {
    for (const card of heroes.flatMap(({ cards }) => cards)) card.isNew = false;
  });
  useEffect(() => () => forget(), []);
}

/** The right edge, where the present and the mentor's button have their place: stickers pass beside them. */
const SHELF = moderateScale(57);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#483598' },
  present: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    alignItems: 'flex-start',
    justifyContent: 'center',
    paddingLeft: (SHELF - moderateScale(36)) / 2,
    pointerEvents: 'box-none',
  },
  column: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: roomScale(SPACING.regular),
    paddingTop: roomScale(SPACING.xhuge),
  },
  // Keeps a single sticker in the upper row.
  room: { height: roomScale(120) },
});
