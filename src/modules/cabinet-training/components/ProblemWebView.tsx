import { use, useEffect, useEffectEvent, useRef } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import type { Passing } from '#/core/content/Passing';
import { deviceEvents } from '#/core/deviceEvents';
import { appStore, useAppSelector } from '#/core/store/appStore';
import { type PageHandle, PageHost } from '#/shared/games/PageHost';
import { playFeedback } from '#/shared/SoundTouchable';
import type {
  GraphicInputRequest,
  PageErrorMessage,
  ProblemPageInput,
  ProblemPageOutput,
} from '#contract/pageMessages';
import { ProblemContext } from '../ProblemContext';

interface ProblemWebViewProps {
  /** The puzzle shows no drawing now. */
  isUnseen: boolean;
  /** Opens the overlay with the pictures or keys that the page asks for. */
  setGraphicVariants: (request: GraphicInputRequest) => void;
}

/** Hosts the page that makes a problem's drawing playable. It stays loaded between problems. */
export function ProblemWebView({ isUnseen, setGraphicVariants }: ProblemWebViewProps) {
  const { setActiveTheoryId } = use(ProblemContext);
  const problem = useAppSelector(state => state.training.problem);
  const passing = useAppSelector(state => state.training.passing);
  const page = useRef<PageHandle<ProblemPageInput>>(null);
  const height = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const post = (message: ProblemPageInput) => page.current?.send(message);

  /** Shows the drawing anew, as soon as the page is there and has room for it. */
  const sendProblemData = () => {
    const graphic = problem?.graphic;
    if (height.current === 0 || !graphic) return;
    const state = passing?.solution.content.graphicState;
    const message: ProblemPageInput = { type: 'problem', data: { graphic, texts: graphic.texts, state, scale: 0 } };
    post({ type: 'destroy' });
    clearTimeout(timer.current);
    // Later, as the page has to remove the old drawing first.
    timer.current = setTimeout(() => post(message), 0);
  };

  const shown = useRef<Passing | null>(null);
  const followPassing = useEffectEvent(() => {
    const isSameAnswer = passing?.id && passing.problemId === shown.current?.problemId && !passing.rightAnswerRequested;
    shown.current = passing;
    // A judged answer stays as the child built it.
    if (isSameAnswer) return;
    post({ type: 'destroy' });
    sendProblemData();
  });
  useEffect(() => {
    void passing;
    followPassing();
  }, [passing]);

  const forward = useEffectEvent(post);
  useEffect(() => deviceEvents.subscribe('training:send-data', message => forward(message)), []);
  useEffect(() => () => clearTimeout(timer.current), []);

  const receive = (message: Exclude<ProblemPageOutput, PageErrorMessage>) => {
    const { passing: answer } = appStore.getState().training;
    switch (message.type) {
      case 'webview-load':
        sendProblemData();
        break;
      case 'item-changed':
        playFeedback();
        answer?.touch();
        break;
      case 'state':
        if (answer?.setGraphicState(message.data) && answer.isFilled && answer.isDirty && !answer.id) {
          deviceEvents.emit('graphic:filled', undefined);
        }
        break;
      case 'input-clicked':
      case 'variants':
        if (message.data) setGraphicVariants(message.data);
        break;
      case 'theory-open':
        setActiveTheoryId(message.data.id);
        break;
    }
  };

  return (
    <View
      testID="problem-page"
      style={styles.fill}
      onLayout={({ nativeEvent }: LayoutChangeEvent) => {
        height.current = nativeEvent.layout.height;
        sendProblemData();
      }}
    >
      <PageHost<ProblemPageInput, ProblemPageOutput>
        ref={page}
        page="problem-ui"
        errorDetails={{ problemId: problem?.id }}
        onMessage={receive}
        isUnseen={isUnseen}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
