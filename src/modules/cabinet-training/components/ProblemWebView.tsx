import { use, useEffect, useEffectEvent, useRef } from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Passing } from '#/core/content/Passing';
import { deviceEvents } from '#/core/deviceEvents';
import { appStore, useAppSelector } from '#/core/store/appStore';
import { captureMessage } from '#/platform/crashReports';
import { type LocalPageHandle, LocalPageView } from '#/platform/LocalPageView';
import { playFeedback } from '#/shared/SoundTouchable';
import type {
  GraphicInputRequest,
  LocalPageMessage,
  ProblemPageInput,
  ProblemPageOutput,
} from '#contract/pageMessages';
import { ProblemContext } from '../ProblemContext';

interface ProblemWebViewProps {
  style?: StyleProp<ViewStyle>;
  /** Opens the overlay with the pictures or keys that the page asks for. */
  setGraphicVariants: (request: GraphicInputRequest) => void;
}

/** Hosts the page that makes a problem's drawing playable. It stays loaded between problems. */
export function ProblemWebView({ style, setGraphicVariants }: ProblemWebViewProps) {
  const { setActiveTheoryId } = use(ProblemContext);
  const problem = useAppSelector(state => state.training.problem);
  const passing = useAppSelector(state => state.training.passing);
  const page = useRef<LocalPageHandle>(null);
  const isLoaded = useRef(false);
  const isReady = useRef(false);
  const height = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const post = (message: LocalPageMessage) => page.current?.postMessage(JSON.stringify(message));

  /** Shows the drawing anew, as soon as the page is there and has room for it. */
  const sendProblemData = () => {
    const graphic = problem?.graphic;
    if (!isLoaded.current || !isReady.current || height.current === 0 || !graphic) return;
    const state = passing?.solution.content.graphicState;
    const message: ProblemPageInput = { type: 'problem', data: { graphic, texts: graphic.texts, state, scale: 0 } };
    post({ type: 'destroy' });
    clearTimeout(timer.current);
    // The page takes the old drawing down first.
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
  useEffect(() => {
    const host = page.current;
    return () => {
      clearTimeout(timer.current);
      host?.postMessage(JSON.stringify({ type: 'destroy' }));
    };
  }, []);

  const receive = (message: ProblemPageOutput) => {
    const { passing: answer } = appStore.getState().training;
    switch (message.type) {
      case 'webview-load':
        isReady.current = true;
        sendProblemData();
        break;
      case 'item-changed':
        playFeedback();
        if (answer) answer.isDirty = true;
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
      case 'webview-error':
        captureMessage(`webview problem-ui: ${message.data.msg}`, { ...message.data, problemId: problem?.id });
        break;
    }
  };

  return (
    <View
      testID="problem-page"
      style={[styles.fill, style]}
      onLayout={({ nativeEvent }: LayoutChangeEvent) => {
        height.current = nativeEvent.layout.height;
        sendProblemData();
      }}
    >
      <LocalPageView
        ref={page}
        page="problem-ui"
        onLoad={() => {
          isLoaded.current = true;
          sendProblemData();
        }}
        onMessage={text => {
          const message = parseMessage(text);
          if (message) receive(message);
        }}
      />
    </View>
  );
}

/** The page speaks JSON; anything else isn't from it. */
function parseMessage(text: string): ProblemPageOutput | undefined {
  try {
    const message = JSON.parse(text);
    return typeof message?.type === 'string' ? message : undefined;
  } catch {
    return undefined;
  }
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
