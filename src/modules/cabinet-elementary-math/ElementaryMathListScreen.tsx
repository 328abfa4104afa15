import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/core/language/i18n';
import type { RouteParams } from '#/core/navigation/routeParams';
import { LevelList, LevelTile } from '#/shared/games/LevelList';
import { ZImage } from '#/shared/ZImage';

const COUNT_IN_ORDER_LEVELS = [
  { number: 3, image: require('./images/count-in-order/3@opt.png') },
  { number: 4, image: require('./images/count-in-order/4@opt.png') },
  { number: 5, image: require('./images/count-in-order/5@opt.png') },
  { number: 6, image: require('./images/count-in-order/6@opt.png') },
  { number: 7, image: require('./images/count-in-order/7@opt.png') },
  { number: 8, image: require('./images/count-in-order/8@opt.png') },
  { number: 9, image: require('./images/count-in-order/9@opt.png') },
  { number: 10, image: require('./images/count-in-order/10@opt.png') },
];

/** The child chooses how far to count. */
export function ElementaryMathListScreen() {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  const { params } = useRoute<RouteProp<Pick<RouteParams, 'ElementaryMathListScreen'>, 'ElementaryMathListScreen'>>();
  return (
    <LevelList
      title={t('course:elementaryMath.countInOrder')}
      color="#C85A22"
      background={require('./images/count-in-order-list-bg@opt.png')}
      picture={require('./images/count-in-order-list@opt.png')}
      items={COUNT_IN_ORDER_LEVELS}
      renderItem={({ number, image }) => (
        <LevelTile name={String(number)} onPress={() => navigate('CountInOrder', { ...params, number })}>
          <ZImage source={image} style={styles.picture} />
        </LevelTile>
      )}
    />
  );
}

const styles = StyleSheet.create({ picture: { width: '100%', height: '100%' } });
