import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { FadeInDown } from 'react-native-reanimated';
import { deviceEvents } from '#/core/deviceEvents';
import { appStore, useAppSelector } from '#/core/store/appStore';
import { SvgView } from '#/platform/SvgView';
import { usePressDown } from '#/shared/hooks/usePressDown';
import { SafeAreaInsetView } from '#/shared/SafeAreaInsetView';
import { SoundTouchable } from '#/shared/SoundTouchable';
import { moderateScale, SPACING } from '#/shared/scaling';
import type { GraphicInputRequest } from '#contract/pageMessages';
import { getPanelColor } from '../getPanelColor';
import { DeleteKey, DigitKeys, getKeyboardHeight, useDigitRows } from './DigitKeys';

interface GraphicAnswerOverlayProps {
  style?: StyleProp<ViewStyle>;
  data: GraphicInputRequest;
  close: () => void;
}

/** The picture of the choice that leaves a part of the drawing empty. */
const CROSS = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 36 36"><path d="M10 10L26 26M26 10L10 26" stroke="#88A3BA" stroke-width="5" stroke-linecap="round"/></svg>`;

const ENTER = FadeInDown.duration(200);

/** The pictures or keys that the drawing asks for, over its lower edge. */
export function GraphicAnswerOverlay({ style, data, close }: GraphicAnswerOverlayProps) {
  const backgroundColor = getPanelColor(useAppSelector(state => state.training.problem));
  return (
    <Animated.View entering={ENTER} style={[styles.panel, { backgroundColor }, style]}>
      {/* A tap beside the cards clicks like any other, and doesn't reach the drawing below. */}
      <SoundTouchable role="none" tabIndex={-1}>
        <SafeAreaInsetView forceInset={{ top: 'never', left: 'never', right: 'never' }}>
          {data.params?.variants ? <GraphicVariantsPicker data={data} close={close} /> : <DigitKeyboard />}
        </SafeAreaInsetView>
      </SoundTouchable>
    </Animated.View>
  );
}

function GraphicVariantsPicker({ data: { params = {} }, close }: Omit<GraphicAnswerOverlayProps, 'style'>) {
  const { variants = [], canBeEmpty } = params;

  const onVariantSelect = (index: number) => {
    deviceEvents.emit('training:send-data', { type: 'variant:select', data: { index } });
    appStore.getState().training.passing?.touch();
    close();
  };

  return (
    <View style={styles.picker}>
      {canBeEmpty && <SvgVariantButton svg={CROSS} name="×" onPress={() => onVariantSelect(-1)} />}
      {variants.map(({ svg }, index) => (
        <SvgVariantButton
          // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes while it is shown
          key={index}
          svg={svg}
          name={String(index + 1)}
          onPress={() => onVariantSelect(index)}
        />
      ))}
    </View>
  );
}

function SvgVariantButton({ svg, name, onPress }: { svg: string; name: string; onPress: () => void }) {
  return (
    <SoundTouchable {...usePressDown(onPress)} accessibilityLabel={name} style={styles.cell}>
      <SvgVariantCard variantSvg={svg} />
    </SoundTouchable>
  );
}

export function SvgVariantCard({ variantSvg, style }: { variantSvg: string; style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.card, style]}>
      <SvgView xml={variantSvg} />
    </View>
  );
}

function DigitKeyboard() {
  const rows = useDigitRows();
  const updateAnswer = (char: number) => deviceEvents.emit('training:send-data', { type: 'input:add', data: { char } });
  const removeLastChar = () => deviceEvents.emit('training:send-data', { type: 'input:del' });
  return (
    <View style={[styles.keyboard, { height: moderateScale(getKeyboardHeight(rows)) }]}>
      <DigitKeys style={styles.keys} onDigit={updateAnswer} />
      <DeleteKey onPress={removeLastChar} />
    </View>
  );
}

const GAP = moderateScale(SPACING.tiny);

const styles = StyleSheet.create({
  panel: { borderTopLeftRadius: moderateScale(12), borderTopRightRadius: moderateScale(12) },
  picker: { flexDirection: 'row', height: moderateScale(110), paddingTop: GAP, paddingHorizontal: GAP },
  cell: { flex: 1, paddingHorizontal: GAP, paddingBottom: GAP },
  card: {
    flex: 1,
    overflow: 'hidden',
    padding: moderateScale(4),
    borderWidth: moderateScale(2),
    borderColor: '#d0d8e5',
    borderRadius: moderateScale(18),
    backgroundColor: '#FFFFFF',
  },
  keyboard: {
    paddingVertical: moderateScale(7),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: moderateScale(SPACING.small),
  },
  keys: { flex: 1, height: '100%' },
});
