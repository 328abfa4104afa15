import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/core/language/i18n';
import type { RouteParams } from '#/core/navigation/routeParams';
import { LevelList, LevelTile } from '#/shared/games/LevelList';
import { ZImage } from '#/shared/ZImage';
import { TRACING_TOPIC_ID } from '#contract/ids';
import { nameTrace } from './nameTrace';
import { SPELL_WORDS, type SpellWordItem } from './spelling/spellWords';
import { getLook } from './topics';
import { getTraces, type TraceItem } from './traces';

/** All that a tracing game holds, or the words of the spelling game. */
export function TracesListScreen() {
  const { t, i18n } = useTranslation();
  const { navigate } = useNavigation();
  const { params } = useRoute<RouteProp<Pick<RouteParams, 'TracesListScreen'>, 'TracesListScreen'>>();
  // A link may only name the type. Letters are then the English ones.
  const {
    type,
    topicId = TRACING_TOPIC_ID,
    locale = type.endsWith('Letters') ? 'en' : undefined,
    game_name = ['game:trace', type, locale].filter(Boolean).join(':'),
  } = params;
  const { color, background, picture, title } = getLook(type, locale);
  const isSpelling = type === 'spellWords';
  const items = useMemo<readonly (TraceItem | SpellWordItem)[]>(
    () => (isSpelling ? SPELL_WORDS : getTraces(type, locale)),
    [isSpelling, type, locale],
  );

  const open = (item: TraceItem | SpellWordItem) => {
    const common = { type, topicId, gameId: game_name };
    if ('word' in item) navigate('SpellWord', { word: item, ...common });
    else navigate('Trace', { trace: item, locale, ...common });
  };

  return (
    <LevelList
      title={t(title)}
      color={color}
      background={background}
      picture={picture}
      items={items}
      renderItem={item => (
        <LevelTile name={'word' in item ? item.word : nameTrace(item.name, i18n.language)} onPress={() => open(item)}>
          <ZImage source={'word' in item ? item.preview : item.image} resizeMode="cover" style={styles.picture} />
        </LevelTile>
      )}
    />
  );
}

const styles = StyleSheet.create({ picture: { width: '100%', height: '100%' } });
