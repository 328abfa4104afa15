import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useMemo, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { deviceEvents } from '#/core/deviceEvents';
import { NetInfoWatcher } from '#/core/http/NetInfoWatcher';
import { captureMessage } from '#/platform/crashReports';
import { type LocalPageHandle, LocalPageView } from '#/platform/LocalPageView';
import { LostCodeView } from '#/shared/LostCodeView';
import type { LocalPageMessage, PageErrorMessage } from '#contract/pageMessages';

export interface PageHandle<In> {
  /** Sends a message that isn't part of the state. Does nothing before the page is ready. */
  send(message: In): void;
}

interface Props<In, Out> {
  ref?: Ref<PageHandle<In>>;
  /** A folder of `Web.bundle`. */
  page: string;
  /** The page's name in crash reports, if it isn't that of the folder. */
  name?: string;
  /** What the page shows. It is sent when the page is ready, when it changes, and when the page has loaded again. */
  state?: In | readonly In[];
  /**
   * Gets every message but errors, which are reported. When the page says that it is ready, the state is sent first.
   */
  onMessage?: (message: Exclude<Out, PageErrorMessage>) => void;
  /** Added to the report of an error. */
  errorDetails?: object;
  /** The only other site that the page may show in a frame. */
  framedSite?: string;
  /** Nobody sees the page now. If it can't be loaded, this is told when the page is to show. */
  isUnseen?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The messages by which pages say that they are ready. */
const READY = ['webview-load', 'load'];
/**
 * If a loaded page hasn't said that it is ready after this many milliseconds, the browser has loaded its own error
 * page.
 */
const SILENCE = 2000;

/** Shows a local page of the app, and exchanges messages with it. */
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
    // The texts are compared, so that a new object with the same content isn't sent again.
    void content;
    sendState();
  }, [content]);

  const receive = (text: string) => {
    const message = parseMessage(text);
    if (!message) return;
    if (isError(message)) {
      captureMessage(`webview ${name}: ${message.data?.msg}`, { ...message.data, ...errorDetails });
      return;
    }
    if (READY.includes(message.type)) {
      isReady.current = true;
      clearTimeout(silence.current);
      setLost(false);
      texts.forEach(post);
    } else {
      // The app doesn't see touches in a browser's frame. So each message counts as one, or the child would be taken for
      // away.
      deviceEvents.emit('user:tap', undefined);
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
    if (!isReady.current) loadAnew();
  });
  useEffect(() => NetInfoWatcher.subscribe('back', () => handleNetwork()), []);

  if (isLost && !isUnseen) return <LostCodeView onRetry={loadAnew} />;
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

/** Gives nothing for texts that aren't JSON: they come from another site that the page shows in a frame. */
function parseMessage(text: string): LocalPageMessage | undefined {
  try {
    const message = JSON.parse(text);
    return typeof message?.type === 'string' ? message : undefined;
  } catch {
    return undefined;
  }
}
