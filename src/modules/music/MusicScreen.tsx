/*
 * Shows the music game, with the route's params as the single source of what is played. useChoice
 * turns them into a valid instrument, mode and song, from which the background, the bar's content
 * and the panel follow. The buttons in the bar keep no state of their own: they write new params
 * with setParams, and the screen renders again from those. Sizes are mostly multiples of the unit
 * from useUnit, so that the layout scales as a whole.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { RouteParams } from '#/core/navigation/routeParams';
import { AssetPacksIds } from '#/shared/AssetsService';
import { CloseIcon } from '#/shared/CloseIcon';
import { useCloseGame } from '#/shared/games/useCloseGame';
import { useOfflineGame } from '#/shared/games/useOfflineGame';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { SoundService } from '#/shared/SoundService';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import { withAssetPack } from '#/shared/withAssetPack';
import { ZImage, ZImageBackground } from '#/shared/ZImage';
import { GuitarBackground, PianoBackground, PipeBackground } from './backgrounds';
import { INSTRUMENTS } from './instruments';
import { type Instrument, PICTURES } from './musicPack';
import { type MusicWord, useMusicWords } from './musicWords';
import { Drums } from './panels/Drums';
import { Glockenspiel } from './panels/Glockenspiel';
import { Guitar } from './panels/Guitar';
import { Piano } from './panels/Piano';
import { Pipe } from './panels/Pipe';
import { SONGS } from './songs';
import { useUnit } from './useUnit';

/** Five instruments to play freely, four of them also to learn songs on. */
export const MusicScreen = withAssetPack(MusicGame, AssetPacksIds.Music);

function MusicGame() {
  const { instrument, isMelody, song } = useChoice();
  const { bottom } = useSafeArea();
  const close = useCloseGame();
  useOfflineGame();
  // The background sound rests as long as the game is mounted; the cleanup starts it again however
  // the screen is left.
  useEffect(() => {
    SoundService.pauseBackground(true);
    return () => SoundService.playBackground(true);
  }, []);

  return (
    <ZImageBackground source={PICTURES.bg} resizeMode="cover" style={[styles.screen, { paddingBottom: bottom }]}>
      <Background instrument={isMelody ? 'piano' : instrument} />
      <TopBar isMelody={isMelody}>{isMelody ? <Songs /> : <Instruments current={instrument} />}</TopBar>
      <View style={styles.panel}>
        {isMelody || instrument === 'piano' ? (
          <Piano instrument={instrument} isMelody={isMelody} song={song} />
        ) : (
          <FreePanel instrument={instrument} />
        )}
      </View>
      <CloseIcon onClose={close} />
    </ZImageBackground>
  );
}

/** What the route chooses. An instrument that doesn't exist, as in a link written by hand, becomes the piano. */
function useChoice(): { instrument: Instrument; isMelody: boolean; song?: string } {
  const { mode, instrument, song } = useRoute<RouteProp<Pick<RouteParams, 'Music'>, 'Music'>>().params;
  const isMelody = mode === 'melody';
  // In melody mode the drum is passed over, too, as it doesn't play melodies: mode 'melody' with
  // instrument 'drum' finds nothing and gives the piano, while the same instrument in free mode is
  // kept.
  const found = INSTRUMENTS.find(({ name, playsMelodies }) => name === instrument && (playsMelodies || !isMelody));
  return { instrument: found?.name ?? 'piano', isMelody, song };
}

/**
 * The caller passes 'piano' for every melody, whichever instrument plays it. The glockenspiel and
 * the drum have no layer of their own, so that the picture of the screen itself stays in sight.
 */
function Background({ instrument }: { instrument: Instrument }) {
  switch (instrument) {
    case 'piano':
      return <PianoBackground />;
    case 'pipe':
      return <PipeBackground />;
    case 'guitar':
      return <GuitarBackground />;
    default:
      return null;
  }
}

/**
 * Needs no case for the piano, which the caller draws itself because that panel also serves all
 * melodies. A new instrument needs a case here, or its panel stays empty.
 */
function FreePanel({ instrument }: { instrument: Exclude<Instrument, 'piano'> }) {
  switch (instrument) {
    case 'pipe':
      return <Pipe />;
    case 'guitar':
      return <Guitar />;
    case 'glockenspiel':
      return <Glockenspiel />;
    case 'drum':
      return <Drums />;
  }
}

/**
 * Counted in units, so it has to be multiplied by the unit before it is compared with the window's
 * width.
 */
const BAR_WIDTH = 640;
/** Where the close button ends. */
const CLOSE_END = moderateScale(SPACING.regular + 60);

function TopBar({ isMelody, children }: { isMelody: boolean; children: ReactNode }) {
  const unit = useUnit();
  const { top, left } = useSafeArea();
  const { width } = useWindowDimensions();
  const { setParams } = useNavigation();
  // How far the close button reaches into the bar, which is centred and so begins at half of the
  // width left over. With CLOSE_END 80, no inset, unit 1 and a window of 700, the bar begins at 30
  // and 50 are covered, which becomes the padding. In a window of 1000 it begins at 180, the
  // result is -100, and the small padding wins.
  const besideClose = CLOSE_END + left - (width - BAR_WIDTH * unit) / 2;
  const padding = {
    paddingLeft: Math.max(SPACING.tiny * unit, besideClose),
    paddingRight: SPACING.small * unit,
    paddingBottom: SPACING.small * unit,
    paddingTop: SPACING.small * unit + top,
  };
  // setParams merges into the present params, so each switch sets all three: leaving out the song
  // would carry it over into free mode. The instrument goes back to the piano both ways, and a
  // melody begins with the first song of the table.
  const changeMode = () =>
    isMelody
      ? setParams({ mode: 'free', song: undefined, instrument: 'piano' })
      : setParams({ mode: 'melody', song: Object.keys(SONGS)[0], instrument: 'piano' });
  return (
    <View style={[styles.bar, { width: BAR_WIDTH * unit }, padding]}>
      <View style={[styles.picker, { marginRight: SPACING.small * unit }]}>{children}</View>
      <RoundButton
        name={isMelody ? 'free' : 'melody'}
        icon={isMelody ? PICTURES['free-mode'] : PICTURES['melody-mode']}
        color={isMelody ? '#FFE566' : '#FF8C66'}
        rim={isMelody ? '#FFFFFF' : '#F56F43'}
        onPress={changeMode}
      />
    </View>
  );
}

/**
 * Stands in the bar in free mode only. A press changes the instrument alone and leaves the mode as
 * it is. Each of the five buttons gets up to 90 units, so the row grows no wider than 450 units.
 */
function Instruments({ current }: { current: Instrument }) {
  const unit = useUnit();
  const { setParams } = useNavigation();
  return (
    <View style={[styles.instruments, { maxWidth: INSTRUMENTS.length * 90 * unit }]}>
      {INSTRUMENTS.map(({ name, icon }) => {
        const isCurrent = name === current;
        return (
          <RoundButton
            key={name}
            name={name}
            icon={icon}
            color={isCurrent ? '#FFFFFF' : '#FFE566'}
            rim={isCurrent ? '#FFE566' : '#F2C230'}
            onPress={() => setParams({ instrument: name })}
          />
        );
      })}
    </View>
  );
}

/** A row of songs that scrolls. The last song in sight is cut off, which shows that there are more. */
function Songs() {
  // A picture of 70 units with a margin of 4 on both sides takes 78, the width of a round button.
  const unit = useUnit();
  // The key of the table, not the title, goes into the params; the mode and the instrument that
  // plays stay as they are.
  const { setParams } = useNavigation();
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false}>
      {Object.entries(SONGS).map(([song, { title, icon }]) => (
        <SoundTouchable
          key={song}
          accessibilityLabel={title}
          style={{ marginHorizontal: 4 * unit }}
          onPress={() => setParams({ song })}
        >
          <ZImage source={icon} style={{ width: 70 * unit, height: 70 * unit }} />
        </SoundTouchable>
      ))}
    </ScrollView>
  );
}

/**
 * The name isn't shown but looked up with useMusicWords, as the label for screen readers.
 */
interface RoundButtonProps {
  name: MusicWord;
  icon: number;
  color: string;
  rim: string;
  onPress: () => void;
}

function RoundButton({ name, icon, color, rim, onPress }: RoundButtonProps) {
  const unit = useUnit();
  const say = useMusicWords();
  // A radius of half the width makes the circle. The border lies inside the 78 units, so that 68
  // remain for the icon.
  const frame = {
    width: 78 * unit,
    height: 78 * unit,
    borderRadius: 39 * unit,
    borderWidth: 5 * unit,
    borderColor: rim,
    backgroundColor: color,
  };
  return (
    <SoundTouchable accessibilityLabel={say(name)} style={[styles.round, frame]} onPress={onPress}>
      <ZImage source={icon} style={styles.icon} />
    </SoundTouchable>
  );
}

/**
 * The bar comes before the panel in the tree, so its zIndex is what keeps it on top where the two
 * overlap.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', overflow: 'hidden', backgroundColor: '#9BD6FF' },
  panel: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  bar: { zIndex: 1, flexDirection: 'row', alignItems: 'center' },
  picker: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end' },
  instruments: { flex: 1, flexDirection: 'row', justifyContent: 'space-around' },
  round: { boxShadow: '0 3px 5px rgba(32, 37, 82, 0.25)' },
  icon: { width: '100%', height: '100%' },
});
