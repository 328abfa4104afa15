/*
 * Shows the heroes' panels and sticker columns in one scrolling strip and ties the flags, won
 * stickers, sounds and previews to it. The heroes from the store are laid out once per change, and
 * a place in the strip is an index into that layout. A tap on a flag, a fresh purchase and a won
 * sticker all move the strip through the same list handle. The shared `scrollX` goes to the list,
 * the flags and `useWonStickers`, which watches it to learn when the strip has come to rest. While
 * stickers wait to be revealed, `isLocked` holds back both the list and the flags.
 */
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
import { PresentProgress } from '#/modules/cabinet-dashboard';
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

/** A strip with all heroes side by side, each with its stickers. */
export function HeroesCollections() {
  const collections = useAppSelector(state => state.global.collections);
  // The array has to stay the same between renders. The layout, the preloading and the timers in
  // `useWonStickers` depend on its identity and would start over with each new array.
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
  // Searches `layout`, though the list shows `items`. The indexes agree because `items` replaces
  // columns one for one and never adds or removes any.
  const findCard = (id: number) =>
    layout.findIndex(item => item.kind === 'column' && item.cards.some(card => card.id === id));
  const scrollToHero = (hero: Collection, animated: boolean) => {
    const index = layout.findIndex(item => item.kind === 'panel' && item.collection.id === hero.id);
    strip.current?.scrollToIndex(index, { at: 'start', animated });
  };
  const won = useWonStickers(heroes, scrollX, id => strip.current?.scrollToIndex(findCard(id)));
  const { isLocked, revealedId, finishReveal } = won;
  // Only the column with the sticker being revealed becomes a new object; the others keep their
  // identity. Its `revealedId` also makes `getLayer` return 1 instead of 0 for it.
  const items = useMemo(
    () =>
      layout.map(item =>
        item.kind === 'column' && item.cards.some(({ id }) => id === revealedId) ? { ...item, revealedId } : item,
      ),
    [layout, revealedId],
  );

  // If the child has just bought a sticker, the strip begins at the sticker's hero.
  const [firstHeroId] = useState(() => CollectionsService.lastOpenedSituationalCollection?.collectionId);
  // Uses the id kept from the first render, because `useGreeting` may have cleared the service's
  // record by the time the heroes are there. Without a purchase no hero matches and the strip
  // stays at its beginning.
  const begin = useEffectEvent(() => {
    const hero = heroes.find(({ id }) => id === firstHeroId);
    if (hero) scrollToHero(hero, false);
  });
  // Depends on `isReady` and not on `heroes`, so a later change of the collections doesn't pull
  // the strip back to this hero.
  useEffect(() => {
    if (isReady) begin();
  }, [isReady]);

  const openHero = (hero: Collection) => {
    // Another scroll now would lead the strip away from the won sticker, and `useWonStickers`
    // would take the wrong place for its arrival.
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
          <PresentProgress />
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

/**
 * Says a greeting: that of the hero whose sticker was just bought, or else that of the collections. It's left out when
 * the mentor speaks.
 */
function useGreeting(isTutorial: boolean): void {
  // Takes the purchase out of the service, so that it's greeted only once. When the greeting is
  // left out, the record stays. With no purchase, id 1 selects the sound of the collections.
  const greet = useEffectEvent(() => {
    if (isTutorial || isMentorSpeaking()) return;
    const bought = CollectionsService.lastOpenedSituationalCollection;
    CollectionsService.lastOpenedSituationalCollection = null;
    SoundService.playCollectionSound(getHeroLook(bought?.collectionId ?? 1).sound);
  });
  // Waits for the sounds before greeting. As an effect event, `greet` sees the values of the
  // latest render, so a mentor who has begun to speak meanwhile still silences it.
  useEffect(() => SoundService.initCollectionSounds(() => greet()), []);
}

/** Loads all pictures of the strip. It draws only the part in view, and the child may scroll on without a network. */
function fetchStrip(heroes: readonly Collection[]): void {
  // The heroes may not be there yet; the effect calls this again when they change.
  if (heroes.length === 0) return;
  const looks = heroes.map(({ id }) => getHeroLook(id));
  const stickers = heroes.flatMap(({ cards }) => cards.flatMap(({ id }) => getCardArtwork(id)?.preview ?? []));
  const pictures = [...looks.flatMap(({ flag, bg, tail, image }) => [flag, bg, tail, image.source]), ...stickers];
  AssetsService.registerPack(STRIP, {}, inFolder('pictures', pictures));
  AssetsService.preloadAssetPack(STRIP);
}

/**
 * One name for both calls above: the pack must be registered under it before it can be preloaded.
 */
const STRIP = 'heroes';

/** When the screen closes, stickers that were revealed in this visit no longer count as new. */
function useForgetNews(heroes: readonly Collection[]): void {
  // Changes the cards in place. The effect event matters here: a plain cleanup with no
  // dependencies would keep the heroes of the first render, which may be an empty list.
  const forget = useEffectEvent(() => {
    for (const card of heroes.flatMap(({ cards }) => cards)) card.isNew = false;
  });
  useEffect(() => () => forget(), []);
}

/** Width of the area at the right edge for the present and the mentor's button. The strip ends beside it. */
const SHELF = moderateScale(57);

/**
 * The present's left padding, (57 - 36) / 2 = 10.5 before scaling, centres something 36 wide
 * within the shelf and leaves the safe area free at its right. `box-none` lets touches beside the
 * present through to what lies below.
 */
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
