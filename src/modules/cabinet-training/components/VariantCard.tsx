import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Passing } from '#/core/content/Passing';
import type { Variant } from '#/core/content/Variant';
import { useAppSelector } from '#/core/store/appStore';
import { GREEN, TEXT } from '#/shared/colors';
import { FileView } from '#/shared/FileView';
import { moderateScale } from '#/shared/scaling';
import { Text } from '#/shared/Text';
import { textObject } from '#/shared/typography';

interface VariantCardProps {
  variant: Variant;
  isSelected: boolean;
  passing: Passing | null;
  /** Room around the content, in reference units. */
  padding?: number;
  /** Stands on a tile of its own colour. */
  noBorder?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The colours of a card that isn't chosen, that is chosen, and whose choice was judged right or wrong. */
const COLORS = {
  free: { border: '#d0d8e5', label: '#FFFFFF' },
  chosen: { border: '#457ae5', label: '#3a6bd6' },
  right: { border: GREEN, label: GREEN },
  wrong: { border: '#e26551', label: '#c74a2b' },
};

/** A chosen card's border grows inwards by this much, and its content makes room. */
const GROWTH = 2;

/** One answer card. */
export function VariantCard({ variant, isSelected, passing, padding = 4, noBorder = false, style }: VariantCardProps) {
  const isQuiz = useAppSelector(state => Boolean(state.training.thread?.isQuiz));
  const { image, content } = variant;
  const colors = COLORS[isSelected ? getVerdict(variant, passing, isQuiz) : 'free'];
  const isThick = isSelected && !noBorder;
  const tile = variant.backgroundColor || '#FFFFFF';

  const imagePadding = (content ? padding / 2 : padding) - (isThick ? GROWTH : 0);
  const textPadding = image ? padding / 2 : padding;

  return (
    <View
      style={[
        styles.card,
        noBorder
          ? [styles.tile, { backgroundColor: tile, borderColor: isSelected ? COLORS.chosen.border : tile }]
          : {
              borderColor: colors.border,
              borderWidth: moderateScale(isThick ? 2 + GROWTH : 2),
              boxShadow: `0 ${LIP}px 0 ${colors.border}`,
            },
        style,
      ]}
    >
      {image && (
        <View style={[styles.image, { padding: moderateScale(Math.max(imagePadding, 0)) }]}>
          <FileView file={image} />
        </View>
      )}
      {content && (
        <View
          style={[
            image ? undefined : styles.whole,
            {
              backgroundColor: noBorder && !isSelected ? tile : colors.label,
              marginTop: image && isSelected ? moderateScale(Math.max(padding - GROWTH, 0)) : 0,
              paddingBottom: moderateScale(Math.max(textPadding - (image && isThick ? GROWTH : 0), 0)),
            },
          ]}
        >
          <Text style={[getTextStyle(content, Boolean(image)), isSelected && styles.chosenText]}>{content}</Text>
        </View>
      )}
    </View>
  );
}

/** The height of the lower edge, which makes a card look like a button. */
const LIP = moderateScale(2);

/** Texts up to this length, such as numbers and signs, are written large. */
const SHORT = 3;

function getTextStyle(content: string, hasImage: boolean) {
  if (hasImage) return styles.caption;
  return content.length <= SHORT ? styles.sign : styles.text;
}

function getVerdict(variant: Variant, passing: Passing | null, isQuiz: boolean): keyof typeof COLORS {
  if (!passing?.id) return 'chosen';
  // A quiz shows the right cards beside the child's wrong one.
  const isRight = passing.isCorrect || (isQuiz && variant.isRight);
  return isRight ? 'right' : 'wrong';
}

const styles = StyleSheet.create({
  card: { flex: 1, overflow: 'hidden', borderRadius: moderateScale(12), backgroundColor: '#FFFFFF' },
  tile: {
    borderWidth: moderateScale(3),
    borderRadius: moderateScale(18),
    boxShadow: '0 3px 4.65px rgba(0, 0, 0, 0.27)',
  },
  image: { flex: 1 },
  whole: { flex: 1, justifyContent: 'center' },
  text: { ...textObject('bold', 'regular'), color: TEXT, textAlign: 'center' },
  sign: { ...textObject('bold', 'large'), color: TEXT, textAlign: 'center' },
  caption: { ...textObject('bold', 'small'), color: TEXT, textAlign: 'center' },
  chosenText: { color: '#FFFFFF' },
});
