import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useMemo, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { deviceEvents } from '#/core/deviceEvents';
import { NetInfoWatcher } from '#/core/http/NetInfoWatcher';
import { captureMessage } from '#/platform/crashReports';
import { type LocalPageHandle, LocalPageView } from '#/platform/LocalPageView';
import { LostCodeView } from '#/shared/LostCodeView';
import type { LocalPageMessage, PageErrorMessage } from '#contract/pageMessages';

export interface PageHandle<In> {
  /** For what is no state. Says nothing before the page is ready. */
  send(message: In): void;
}

interface Props<In, Out> {
  ref?: Ref<PageHandle<In>>;
  /** A folder of `Web.bundle`. */
  page: string;
  /** What crash reports call the page, when that isn't its folder. */
  name?: string;
  /** Sent when the page is ready, whenever it holds something else, and again after the page has reloaded. */
  state?: In | readonly In[];
  /** Errors excepted: those are reported. The page's word that it is ready comes after it was sent its state. */
  onMessage?: (message: Exclude<Out, PageErrorMessage>) => void;
  /** Goes into the report of an error. */
  errorDetails?: object;
  /** The one site whose pages may show in a frame of this page. */
  framedSite?: string;
  /** The page works out of the child's sight: when it doesn't come, nothing is shown or loaded anew for it. */
  isUnseen?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Pages say that they are ready in one of two words. */
const READY = ['webview-load', 'load'];
/** Milliseconds after which what has loaded without such a word isn't our page: a browser has lost the network. */
const SILENCE = 2000;

/** A page that ships with the app, and the messages that go there and back. */
export function PageHost<In extends LocalPageMessage, Out extends LocalPageMessage>({
  ref,
  page,
  name = page,
  state,
  onMessage,
  errorDetails,
  framedSite,
  isUnseen = false,
  style,
}: Props<In, Out>) {
  const view = useRef<LocalPageHandle>(null);
  const isReady = useRef(false);
  const [isLost, setLost] = useState(false);
  const [attempt, setAttempt] = useState(0);
  const silence = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(silence.current), []);
  const texts = useMemo(() => (state ? [state].flat().map(message => JSON.stringify(message)) : []), [state]);

  const post = (text: string) => {
    if (isReady.current) view.current?.postMessage(text);
  };
  useImperativeHandle(ref, () => ({ send: message => post(JSON.stringify(message)) }));

  const sendState = useEffectEvent(() => texts.forEach(post));
  const content = texts.join();
  useEffect(() => {
    // An equal state made anew is no news.
    void content;
    sendState();
  }, [content]);

  const receive = (text: string) => {
    const message = parseMessage(text);
    if (!message) return;
    // A browser's frame keeps its touches to itself; who plays in there isn't away.
    deviceEvents.emit('user:tap', undefined);
    if (isError(message)) {
      captureMessage(`webview ${name}: ${message.data?.msg}`, { ...message.data, ...errorDetails });
      return;
    }
    if (READY.includes(message.type)) {
      isReady.current = true;
      clearTimeout(silence.current);
      texts.forEach(post);
    }
    onMessage?.(message as Exclude<Out, PageErrorMessage>);
  };

  const waitForWord = () => {
    clearTimeout(silence.current);
    if (!isReady.current) silence.current = setTimeout(() => setLost(true), SILENCE);
  };

  const loadAnew = () => {
    clearTimeout(silence.current);
    setLost(false);
    setAttempt(last => last + 1);
  };
  const handleNetwork = useEffectEvent(() => {
    // The network may be back before the page's silence has told that it was lost.
    if (!isReady.current && !isLost) loadAnew();
  });
  useEffect(() => NetInfoWatcher.subscribe('back', () => handleNetwork()), []);

  if (isLost) return isUnseen ? null : <LostCodeView onRetry={loadAnew} />;
  return (
    <LocalPageView
      key={attempt}
      ref={view}
      page={page}
      framedSite={framedSite}
      onLoad={waitForWord}
      onMessage={receive}
      style={style}
    />
  );
}

const isError = (message: LocalPageMessage): message is PageErrorMessage => message.type === 'webview-error';

/** Our pages speak JSON; anything else comes from a site that one of them frames. */
function parseMessage(text: string): LocalPageMessage | undefined {
  try {
    const message = JSON.parse(text);
    return typeof message?.type === 'string' ? message : undefined;
  } catch {
    return undefined;
  }
}
