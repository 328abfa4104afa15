import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { interpolateColor, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import type { RouteParams } from '#/core/navigation/routeParams';
import { CloseIcon } from '#/shared/CloseIcon';
import { useOfflineGame } from '#/shared/games/useOfflineGame';
import { useGoBack } from '#/shared/hooks/useGoBack';
import { SPELL_WORDS } from './spellWords';
import { WordToSpell } from './WordToSpell';

const COLORS = ['#F9C53F', '#8CE376', '#A96752', '#73C8F9', '#FFA0C8', '#8A78FA'];
const SLOT_COLORS = ['#DBA929', '#6AC253', '#864936', '#4CAAE0', '#E880AC', '#7060D7'];

/** One word after another, from the one that was chosen to the end of the alphabet. */
export function SpellWordScreen() {
  const navigation = useNavigation();
  const close = useGoBack();
  const { word = SPELL_WORDS[0] } = useRoute<RouteProp<Pick<RouteParams, 'SpellWord'>, 'SpellWord'>>().params;
  const place = SPELL_WORDS.findIndex(({ name }) => name === word.name);
  const ground = useSharedValue(place);
  useOfflineGame();
  useEffect(() => {
    ground.set(withTiming(place, { duration: 200 }));
  }, [ground, place]);

  const goOn = () => {
    const next = SPELL_WORDS[place + 1];
    if (next) navigation.setParams({ word: next } as never);
    else close();
  };
  const groundStyle = useAnimatedStyle(() => {
    const from = Math.floor(ground.get());
    const colors = [COLORS[from % COLORS.length], COLORS[(from + 1) % COLORS.length]];
    return { backgroundColor: interpolateColor(ground.get() - from, [0, 1], colors) };
  });

  return (
    <Animated.View style={[styles.screen, groundStyle]}>
      <WordToSpell
        key={word.name}
        item={word}
        color={COLORS[place % COLORS.length]}
        slotColor={SLOT_COLORS[place % COLORS.length]}
        onOver={goOn}
      />
      <CloseIcon onClose={close} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
