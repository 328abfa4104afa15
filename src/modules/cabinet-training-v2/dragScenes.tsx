/*
 * Lays out the scenes in which pictures are dragged into zones. Each component passes DragScene
 * its config and the number of zones, and receives the zone refs through the children function;
 * Fixed attaches a ref to an empty view over the part of a picture that can be filled. The refs
 * are given out from left to right, and this order counts: bookZones compares the held pictures in
 * zone order with the config's correctSequence. Where a config has that list, zoneCount equals its
 * length.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import type { AnySource } from '#/shared/getSource';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { SPACING } from '#/shared/scaling';
import { ZImage } from '#/shared/ZImage';
import { DragScene, Tray } from './DragScene';
import type { TrainingV2ProblemConfig } from './sceneConfigs';
import { sceneScale } from './sceneScale';
import type { ZoneRef } from './zones';

interface SceneProps {
  config: TrainingV2ProblemConfig;
}

interface FixedProps {
  source: AnySource;
  /**
   * In unscaled units, like height and hole; Fixed puts all of them through sceneScale, so a
   * caller mustn't scale them beforehand.
   */
  width: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
  /**
   * The part of the picture into which another one can be dragged: left, top, width and height. By default it's the
   * whole picture.
   */
  hole?: readonly [number, number, number, number];
  /**
   * Left out for a picture that is mere decoration; then no hole is laid over it.
   */
  zone?: ZoneRef;
}

/** A picture of the scene that stays where it is. */
function Fixed({ source, width, height = width, style, zone, hole = [0, 0, width, height] }: FixedProps) {
  // The default of hole reads height, which itself defaults to width, so height has to be
  // destructured before it. A zone given only a width of 117 thus gets the hole [0, 0, 117, 117].
  const [left, top, holeWidth, holeHeight] = hole.map(size => sceneScale(size));
  const size = { width: sceneScale(width), height: sceneScale(height) };
  return (
    <View style={[size, style]}>
      <ZImage source={source} style={size} />
      {zone && (
        <Animated.View
          ref={zone}
          testID="zone"
          style={[styles.hole, { left, top, width: holeWidth, height: holeHeight }]}
        />
      )}
    </View>
  );
}

const Row = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;
/**
 * The margin applies to both sides, and margins don't collapse: two neighbours with side(12) stand
 * 24 apart.
 */
const side = (margin: number): ViewStyle => ({ marginHorizontal: sceneScale(margin) });

/**
 * The zone is somewhat larger than what it receives: a picture of 72 at scale 1.17 is about 84
 * wide, the same as the two fixed pictures beside it, inside a zone of 117. There is no
 * correctSequence, so bookZones looks at the first zone only, and one zone is all this scene can
 * use.
 */
export function DragAndDrop80322Problem({ config }: SceneProps) {
  return (
    <DragScene config={config} zoneCount={1}>
      {([zone]) => (
        <Row>
          <Fixed source={require('./images/zone-80322@opt.png')} width={117} zone={zone} />
          <Fixed source={require('./images/image-80322-4@opt.png')} width={84} style={side(12)} />
          <Fixed source={require('./images/image-80322-5@opt.png')} width={84} style={side(12)} />
        </Row>
      )}
    </DragScene>
  );
}

/**
 * The negative left margin of atTheEnd pulls the zone over the end of the long picture. A dragged
 * picture of 90 at scale 1.27 comes to about 114, the width of the zone.
 */
export function DragAndDrop72721Problem({ config }: SceneProps) {
  return (
    <DragScene config={config} zoneCount={1} hintedId={2}>
      {([zone]) => (
        <Row>
          <Fixed source={require('./images/image-72721@opt.png')} width={420} height={138} />
          <Fixed source={require('./images/zone-72721@opt.png')} width={114} zone={zone} style={styles.atTheEnd} />
        </Row>
      )}
    </DragScene>
  );
}

/**
 * The hole is the lower right part of the picture: 60 + 174 gives both its height of 234 and,
 * across, 60 less than its width of 294. Its side is that of a dragged picture, 60 at scale 2.9 =
 * 174, so a change to either number in the config needs a new hole here.
 */
export function DragAndDrop77071Problem({ config }: SceneProps) {
  return (
    <DragScene config={config} zoneCount={1} renderTray={pictures => <Strip>{pictures}</Strip>}>
      {([zone]) => (
        <View style={styles.standing}>
          <Fixed source={require('./images/image-77071@opt.png')} width={174} />
          <Fixed
            source={require('./images/zone-bg-77071@opt.png')}
            width={294}
            height={234}
            zone={zone}
            hole={[60, 60, 174, 174]}
          />
        </View>
      )}
    </DragScene>
  );
}

/** A darker floor under the tray, from edge to edge. */
function Strip({ children }: { children: ReactNode }) {
  // The strip needs the insets itself, as its negative margins have to reach across them too: with
  // a left inset of 20 the margin is -(edge + 20).
  const { left, right } = useSafeArea();
  const edge = sceneScale(SPACING.small);
  return (
    <View style={[styles.strip, { marginLeft: -edge - left, marginRight: -edge - right }]}>
      <Tray>{children}</Tray>
    </View>
  );
}

/**
 * The zones match the pictures one to one in size, 72 at scale 1. They are filled from the left
 * with the ids 3, 1, 2 in the right answer.
 */
export function DragAndDrop80819Problem({ config }: SceneProps) {
  return (
    <DragScene config={config} zoneCount={3} hintedId={3}>
      {zones => (
        <>
          <Fixed source={require('./images/image-80819@opt.png')} width={363} height={113} style={styles.above} />
          <Row>
            {zones.map((zone, at) => (
              <Fixed
                // biome-ignore lint/suspicious/noArrayIndexKey: the places never change
                key={at}
                source={require('./images/zone-80819@opt.png')}
                width={72}
                zone={zone}
                style={side(27)}
              />
            ))}
          </Row>
        </>
      )}
    </DragScene>
  );
}

/**
 * Listed from left to right. The names carry 79795, here and in the config of 88311, so a search
 * for the scene's id won't find these pictures.
 */
const PLACES_88311 = [
  require('./images/image-79795@opt.png'),
  require('./images/zone-79795-2@opt.png'),
  require('./images/zone-79795-3@opt.png'),
  require('./images/zone-79795-4@opt.png'),
];

/**
 * There are four places but three zones, hence the shift by one: place 0 reads zones[-1], which is
 * undefined, and place 1 gets zones[0]. Another place would need a higher zoneCount, or its zone
 * would be undefined as well.
 */
export function DragAndDrop88311Problem({ config }: SceneProps) {
  return (
    <DragScene config={config} zoneCount={3}>
      {zones => (
        <Row>
          {PLACES_88311.map((source, at) => (
            <View key={source} style={[styles.shadowed, side(6)]}>
              {/* The first place has no zone: it's an example of how the others are to be filled. */}
              <Fixed source={source} width={114} zone={zones[at - 1]} style={styles.floating} />
              <Fixed source={require('./images/shadow-79795@opt.png')} width={90} height={12} />
            </View>
          ))}
        </Row>
      )}
    </DragScene>
  );
}

/**
 * Both holes are 90 by 90, the size of the dragged pictures, which don't grow when picked up.
 * Picture 2 belongs in the first and picture 1 in the second.
 */
export function DragAndDrop80159Problem({ config }: SceneProps) {
  return (
    <DragScene config={config} zoneCount={2}>
      {([first, second]) => (
        <Row>
          <Fixed
            source={require('./images/image-80159-1@opt.png')}
            width={162}
            zone={first}
            hole={[51, 42, 90, 90]}
            style={side(18)}
          />
          <Fixed
            source={require('./images/image-80159-2@opt.png')}
            width={162}
            zone={second}
            hole={[51, 42, 90, 90]}
            style={side(18)}
          />
        </Row>
      )}
    </DragScene>
  );
}

/**
 * The hole fits the largest picture on offer: 96 by 70.4 at scale 1.25 is 120 by 88. The right
 * one, 72 by 57.6, comes to 90 by 72 and leaves some room around it.
 */
export function DragAndDrop79383Problem({ config }: SceneProps) {
  return (
    <DragScene config={config} zoneCount={1}>
      {([zone]) => (
        <Row>
          <Fixed source={require('./images/image-79383-1@opt.png')} width={228} height={138} style={side(9)} />
          <Fixed
            source={require('./images/image-79383-2@opt.png')}
            width={228}
            height={138}
            zone={zone}
            hole={[91, 45, 120, 88]}
            style={side(9)}
          />
        </Row>
      )}
    </DragScene>
  );
}

/**
 * Two zones but one picture, and the right answer leaves the first zone empty: [0, 2]. Dropping
 * the picture into the first zone gives [2, 0], which bookZones calls complete, as one picture is
 * enough, but doesn't match. The plain view replaces Tray and sets the picture's place through the
 * style between.
 */
export function DragAndDrop80007Problem({ config }: SceneProps) {
  return (
    <DragScene config={config} zoneCount={2} renderTray={pictures => <View style={styles.between}>{pictures}</View>}>
      {([first, second]) => (
        <Row>
          <Fixed
            source={require('./images/image-80007-1@opt.png')}
            width={174}
            zone={first}
            hole={[54, 48, 78, 78]}
            style={side(18)}
          />
          <Fixed
            source={require('./images/image-80007-2@opt.png')}
            width={174}
            zone={second}
            hole={[48, 48, 78, 78]}
            style={side(18)}
          />
        </Row>
      )}
    </DragScene>
  );
}

/**
 * The pictures stand in the order 1, 3, 2 by name, but the zones still run from left to right, so
 * correctSequence [2, 3, 1] goes by place and not by file name.
 */
export function DragAndDrop79232Problem({ config }: SceneProps) {
  // Shifts a picture from its place in the row without moving its neighbours; negative values go
  // up and left.
  const moved = (top: number, left = 0): ViewStyle => ({ top: sceneScale(top), left: sceneScale(left) });
  return (
    <DragScene config={config} zoneCount={3}>
      {([first, second, third]) => (
        <Row>
          <Fixed
            source={require('./images/image-79232-1@opt.png')}
            width={180}
            height={156}
            zone={first}
            hole={[66, 54, 114, 114]}
            style={moved(-42)}
          />
          <Fixed
            source={require('./images/image-79232-3@opt.png')}
            width={180}
            height={156}
            zone={second}
            hole={[66, 54, 114, 114]}
            style={moved(30)}
          />
          <Fixed
            source={require('./images/image-79232-2@opt.png')}
            width={180}
            height={156}
            zone={third}
            hole={[0, 54, 114, 114]}
            style={moved(-60, -30)}
          />
        </Row>
      )}
    </DragScene>
  );
}

/**
 * The hole is the right half of the picture, 196 / 2 = 98 wide. A dragged picture of 42 by 90 at
 * scale 2.34 comes to about 98 by 210 and so completes the left half.
 */
export function DragAndDrop79959Problem({ config }: SceneProps) {
  return (
    <DragScene config={config} zoneCount={1}>
      {([zone]) => (
        <Fixed
          source={require('./images/image-79959@opt.png')}
          width={196}
          height={222}
          zone={zone}
          hole={[98, 0, 98, 210]}
        />
      )}
    </DragScene>
  );
}

const styles = StyleSheet.create({
  hole: { position: 'absolute' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  atTheEnd: { marginBottom: sceneScale(SPACING.small), marginLeft: sceneScale(-SPACING.small) },
  above: { marginBottom: sceneScale(SPACING.tiny) },
  shadowed: { alignItems: 'center' },
  floating: { marginBottom: sceneScale(SPACING.small) },
  standing: {
    flex: 1,
    top: sceneScale(SPACING.tiny),
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
  strip: {
    height: sceneScale(100),
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'flex-end',
    backgroundColor: '#2F5C7D',
  },
  /** Below the two pictures, in the room that a tray would take. */
  between: {
    height: sceneScale(72),
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
  },
});
