import { ScrollView, StyleSheet } from 'react-native';
import { BOX_STATE } from '#/core/content/boxState';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { roomScale } from '#/shared/scaling';
import { CardFrame, OfflineVeil } from '../../track/CardFrame';
import { isProblem, type SideTrackItem } from './buildTrack';
import { CARD_SIZE, Preview } from './Card';

const MOST = 6;
const UNKNOWN = [1, 2, 3, 4, 5].map(id => ({ id, preview: null }));

/** Shows the next problems of the course while there is no network to play them. */
export function OfflineTrack({ items }: { items?: readonly SideTrackItem[] }) {
  const { left, right } = useSafeArea();
  const open = items?.filter(isProblem).filter(({ boxState }) => boxState !== BOX_STATE.COMPLETED);
  const edge = roomScale(18);
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={[styles.row, { paddingLeft: edge + left, paddingRight: edge + right }]}
    >
      {(open?.slice(0, MOST) ?? UNKNOWN).map(({ id, preview }) => (
        <CardFrame
          key={id}
          style={CARD_SIZE}
          picture={
            <>
              <Preview url={preview?.url} />
              <OfflineVeil />
            </>
          }
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { position: 'absolute', inset: 0 },
  row: { alignItems: 'center', gap: roomScale(18) },
});
