import { type ReactNode, use, useEffect, useRef, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import type { File } from '#/core/content/File';
import type { Passing } from '#/core/content/Passing';
import type { Problem } from '#/core/content/Problem';
import { deviceEvents } from '#/core/deviceEvents';
import { useTranslation } from '#/core/language/i18n';
import { LanguageService } from '#/core/language/LanguageService';
import { useAppSelector } from '#/core/store/appStore';
import { getStoreUser } from '#/core/store/selectors';
import { FileView } from '#/shared/FileView';
import { HtmlView } from '#/shared/HtmlView';
import { moderateScale, SPACING } from '#/shared/scaling';
import { FONTS } from '#/shared/typography';
import type { GraphicInputRequest } from '#contract/pageMessages';
import { ProblemContext } from '../ProblemContext';
import { richText } from '../richText';
import { useJoy } from '../useJoy';
import { getKeyboardHeight, useDigitRows } from './DigitKeys';
import { GraphicAnswerOverlay } from './GraphicAnswerOverlay';
import { ProblemWebView } from './ProblemWebView';
import { VariantsGrid } from './VariantsGrid';

/** Shows the question, and after the answer its explanation. */
export function ProblemBody({ style }: { style?: StyleProp<ViewStyle> }) {
  const problem = useAppSelector(state => state.training.problem);
  const passing = useAppSelector(state => state.training.passing);
  const { html, image, emojis, hasGraphic, isRead } = useShownContent(problem, passing);
  const { request, open, close } = useInputRequest();
  const digitRows = useDigitRows();
  // After a right answer the picture jumps for joy, unless the child has chosen a card: then the card does.
  const joy = useJoy(Boolean(passing?.id && passing.isCorrect && !passing.solution.content.selectedVariants.length));

  const isHorizontal = problem?.settings.isHorizontalContent() ?? false;
  const side = isHorizontal && styles.side;
  const overlayHeight = getOverlayHeight(problem, digitRows);
  // The explanation must not move the puzzle when it appears. So its line has room from the start, or it takes the
  // place of the keys.
  const isBelow = !isRead && overlayHeight > 0;
  const isDrawn = hasGraphic && !image;
  const hasLine = html !== '' || Boolean(problem?.explanationImage && !isHorizontal);

  return (
    <View
      style={[
        styles.body,
        isHorizontal && styles.horizontal,
        style,
        { paddingBottom: moderateScale(SPACING.tiny + overlayHeight) },
      ]}
    >
      {emojis.length > 0 && (
        <View key={emojis.map(({ id }) => id).join()} style={[styles.emojis, side]}>
          {emojis.map((emoji, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the same picture may come several times
            <View key={place} style={styles.emoji}>
              <FileView file={emoji} />
            </View>
          ))}
        </View>
      )}
      {hasLine && !isBelow && (
        <QuestionText
          key={html}
          html={html}
          color={problem?.textDefaultColor()}
          share={isHorizontal ? problem?.settings.getTextProportion() : undefined}
          hasPictureBelow={Boolean(image || hasGraphic)}
        />
      )}
      {image && (
        <Animated.View key={image.url} style={[styles.picture, side, joy]}>
          <FileView file={image} />
        </Animated.View>
      )}
      <View style={isDrawn ? [styles.picture, side] : styles.collapsed}>
        <ProblemWebView isUnseen={!isDrawn} setGraphicVariants={open} />
      </View>
      {isBelow && html !== '' && (
        <View style={[styles.overlay, styles.below, { height: moderateScale(overlayHeight) }]}>
          <QuestionText html={html} color={problem?.textDefaultColor()} hasPictureBelow={false} />
        </View>
      )}
      {problem?.settings.view.variantsInContent && <VariantsGrid />}
      {request && (
        <GraphicAnswerOverlay key={request.number} data={request.data} close={close} style={styles.overlay} />
      )}
      {/* A judged answer can't be changed any more. */}
      {Boolean(passing?.id) && <View style={StyleSheet.absoluteFill} />}
    </View>
  );
}

interface ShownContent {
  html: string;
  image: File | null | undefined;
  emojis: File[];
  hasGraphic: boolean;
  /** The question shows as text, and isn't only read aloud. */
  isRead: boolean;
}

function useShownContent(problem: Problem | null, passing: Passing | null): ShownContent {
  const { showExplanation } = use(ProblemContext);
  const user = useAppSelector(getStoreUser);
  const { i18n } = useTranslation();
  // Questions are read aloud. Their text shows if the parents want it, or if the language has no recordings.
  const isTextShown = user?.withProblemsTextsApp || !LanguageService.isSoundAvailableByLocale(i18n.language);
  const question = (isTextShown && problem?.content) || '';
  const isRead = question !== '';
  if (problem && passing && showExplanation) {
    const { solutionComment } = passing.problem;
    return { html: solutionComment, image: problem.explanationImage, emojis: [], hasGraphic: false, isRead };
  }
  return {
    isRead,
    html: question,
    image: problem?.contentImage,
    emojis: problem?.emojis ?? [],
    hasGraphic: Boolean(problem?.graphic),
  };
}

interface InputRequest {
  /** Each request gets an overlay of its own. */
  number: number;
  data: GraphicInputRequest;
}

/** The pictures or keys that the drawing asks for now. Sending the answer puts them away. */
function useInputRequest() {
  const [request, setRequest] = useState<InputRequest>();
  const count = useRef(0);
  const close = () => setRequest(undefined);
  useEffect(() => deviceEvents.subscribe('training:click', () => setRequest(undefined)), []);
  return {
    request,
    open: (data: GraphicInputRequest) => {
      count.current += 1;
      setRequest({ number: count.current, data });
    },
    close,
  };
}

/** The height of the pictures or keys that the drawing may ask for, which is left free below it. */
function getOverlayHeight(problem: Problem | null, digitRows: number): number {
  if (problem?.graphic?.hasVariantsList()) return 110;
  return problem?.graphic?.hasInputList() ? getKeyboardHeight(digitRows) : 0;
}

interface QuestionTextProps {
  html: string;
  color?: string;
  /** The text's width as a multiple of the picture's, when it stands beside the picture and not above it. */
  share?: number;
  hasPictureBelow: boolean;
}

function QuestionText({ html, color, share, hasPictureBelow }: QuestionTextProps) {
  const text: ReactNode = (
    <HtmlView allowFontScaling html={html} baseStyle={[richText, { color, fontFamily: FONTS().bold }]} />
  );
  if (!share) return <View style={hasPictureBelow && styles.above}>{text}</View>;
  return (
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      style={[styles.side, { flex: share }]}
      contentContainerStyle={styles.scrolled}
    >
      {text}
    </ScrollView>
  );
}

const GAP = moderateScale(SPACING.tiny);

const styles = StyleSheet.create({
  body: { flex: 1, justifyContent: 'center', paddingTop: moderateScale(SPACING.small) },
  horizontal: { flexDirection: 'row', flexWrap: 'wrap' },
  side: { flex: 1, height: '100%', marginHorizontal: GAP },
  emojis: {
    minHeight: moderateScale(72),
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
  },
  emoji: { width: moderateScale(72), height: moderateScale(72) },
  /** As high as a line with the gaps round it, so that two lines fit, too. */
  above: { minHeight: moderateScale(48), marginTop: moderateScale(-SPACING.small), justifyContent: 'center' },
  below: { justifyContent: 'center' },
  scrolled: { flexGrow: 1, justifyContent: 'center' },
  picture: { flex: 1, width: '100%' },
  /** The page inside stays loaded while a puzzle has no drawing. */
  collapsed: { width: 0, height: 0, overflow: 'hidden' },
  overlay: { position: 'absolute', left: 0, right: 0, bottom: 0 },
});
