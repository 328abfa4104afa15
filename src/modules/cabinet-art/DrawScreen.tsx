import {
  type NavigationAction,
  type RouteProp,
  useNavigation,
  usePreventRemove,
  useRoute,
} from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { AppState, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/language/i18n';
import { BLANK_PAD_ID } from '#/core/launchers/ThemeService';
import type { RouteParams } from '#/core/navigation/routeParams';
import { showAlert } from '#/platform/alert';
import { savePicture } from '#/platform/gallery';
import { loadNewerApp } from '#/platform/newerApp';
import { CloseIcon } from '#/shared/CloseIcon';
import { usePageName } from '#/shared/catalogue/usePageName';
import { useColorWords } from '#/shared/games/colorWords';
import { type PageHandle, PageHost } from '#/shared/games/PageHost';
import { useCloseGame } from '#/shared/games/useCloseGame';
import { useOfflineGame } from '#/shared/games/useOfflineGame';
import { useCalmPress } from '#/shared/hooks/useCalmPress';
import { useSafeArea } from '#/shared/hooks/useSafeArea';
import { LoadFailedView } from '#/shared/LoadFailedView';
import { SoundService } from '#/shared/SoundService';
import { moderateScale, SPACING } from '#/shared/scaling';
import { ZButton } from '#/shared/ZButton';
import { ZImage, ZImageBackground } from '#/shared/ZImage';
import { ART_TOPIC_ID } from '#contract/ids';
import type { DrawPageInput, DrawPageOutput, PageErrorMessage } from '#contract/pageMessages';
import { ColorPanel } from './ColorPanel';
import { openDrawing, readSheet } from './openDrawing';

const CONTOUR = /^000(0[1-9]|[1-7]\d|80)$/;
const ERASING = '#FFFFFF';
/** Milliseconds that the page has to send its last stroke when the child leaves. */
const PATIENCE = 1500;

type Id = RouteParams['Draw']['id'];

/** A page of the colouring book. */
export function DrawScreen() {
  const { id } = useRoute<RouteProp<Pick<RouteParams, 'Draw'>, 'Draw'>>().params;
  // The id becomes part of a file's name. One that isn't a page of the book, as a link may have, opens the blank sheet.
  const page = CONTOUR.test(String(id)) ? id : BLANK_PAD_ID;
  return <ColoringPage key={page} id={page} />;
}

function ColoringPage({ id }: { id: Id }) {
  const { t } = useTranslation();
  const say = useColorWords();
  const { left, right, top, bottom } = useSafeArea();
  const { page, opening, hasFailed, retry, receive, setColor, save } = useColoring(id);
  const clear = useCalmPress(() => page.current?.send({ type: 'clear' }));
  const close = useCloseGame(() => ({ id: `game:art:${id}` }));
  useOfflineGame();
  useEffect(() => SoundService.initArtSounds(), []);

  const place = {
    paddingLeft: GAP + left,
    paddingRight: GAP + right,
    paddingTop: GAP + top,
    paddingBottom: GAP + bottom,
  };
  return (
    <ZImageBackground source={require('./images/bg@opt.webp')} style={[styles.screen, place]}>
      <View style={styles.column}>
        <View style={styles.top}>
          <CloseIcon withoutContainerStyle onClose={close} />
        </View>
        <ZButton {...BUTTON} accessibilityLabel={say('clear')} style={[styles.button, styles.clear]} onPress={clear}>
          <ZImage source={require('./images/replay-36@opt.png')} style={styles.clearIcon} />
        </ZButton>
        <ZButton
          {...BUTTON}
          accessibilityLabel={t('cabinet:SearchCityModal.buttonText')}
          style={styles.button}
          onPress={save}
        >
          <ZImage source={require('./images/photo-button@opt.webp')} style={styles.saveIcon} />
        </ZButton>
      </View>
      {hasFailed ? (
        <View style={[styles.page, styles.failed]}>
          <LoadFailedView onRetry={retry} />
        </View>
      ) : (
        <PageHost<DrawPageInput, DrawPageOutput>
          key={opening}
          ref={page}
          page="draw-ui"
          name="game:art"
          onMessage={receive}
          style={styles.page}
        />
      )}
      <ColorPanel setColor={setColor} style={[styles.panel, { width: PANEL + right }]} />
    </ZImageBackground>
  );
}

/** Passes the child's drawing between the page that shows it and the device that stores it. */
function useColoring(id: Id) {
  const { t } = useTranslation();
  const name = usePageName(id);
  const navigation = useNavigation();
  const page = useRef<PageHandle<DrawPageInput>>(null);
  const [opening, setOpening] = useState(0);
  const [{ drawing, latestSteps }] = useState(() => openDrawing(id, () => setOpening(last => last + 1)));
  const [hasFailed, setFailed] = useState(false);
  const color = useRef<string>(undefined);
  const isReady = useRef(false);
  const isTouched = useRef(false);
  const isExporting = useRef(false);
  const wayOut = useRef<NavigationAction>(undefined);
  const isWarned = useRef(false);
  const tellKept = useRef<() => void>(undefined);

  const open = async () => {
    const sheet = await readSheet(id, drawing);
    // The stored drawing can't be read. An empty sheet in its place would soon be saved over it.
    if (!sheet) {
      setFailed(true);
      return;
    }
    page.current?.send(sheet);
    if (color.current) page.current?.send({ type: 'color', data: color.current });
    isReady.current = true;
    isExporting.current = false;
  };
  const store = async (image: string, later: number) => {
    const isStored = await drawing.write(image, later);
    // The child may go on drawing. The warning comes again only after a drawing could be stored.
    if (!isStored && !isWarned.current) showAlert(t('shared:memoryWarning'));
    isWarned.current = !isStored;
  };
  const exportPicture = async (image: string) => {
    if (await savePicture(image, name)) showAlert(t('course:art.imageSaved'));
    else showAlert(t('shared:error'), t('course:art.notSaved'));
    isExporting.current = false;
  };
  /** An update may have removed the outlines from the server. Nobody is interrupted who draws already. */
  const lookForNewerApp = () => {
    loadNewerApp(`topic/${ART_TOPIC_ID}`, () => navigation.isFocused() && !isTouched.current).catch(() => {
      // The outlines come when the network is back.
    });
  };
  const receive = (message: Exclude<DrawPageOutput, PageErrorMessage>) => {
    if (message.type === 'load') open();
    else if (message.type === 'damaged') drawing.layAside();
    else if (message.type === 'unlined') lookForNewerApp();
    else if (message.type === 'step') {
      isTouched.current = true;
      latestSteps.add(message.data);
    } else if (message.type === 'drawImage') store(message.image, message.later);
    else if (message.type === 'image') exportPicture(message.image);
    else if (message.type === 'kept') tellKept.current?.();
  };

  // Saves when the family leaves the app, as it may not come back. When it does, saving also fetches what another tab
  // has drawn on the same sheet.
  useEffect(() => {
    const subscription = AppState.addEventListener('change', () => {
      latestSteps.keep();
      drawing.save();
    });
    return () => subscription.remove();
  }, [latestSteps, drawing]);

  /** Saves the drawing with the stroke that the finger is still drawing. Returns false if the device is full. */
  const keep = async () => {
    // Nothing could be drawn yet.
    if (!isReady.current) return true;
    await new Promise<void>(resolve => {
      tellKept.current = resolve;
      setTimeout(resolve, PATIENCE);
      page.current?.send({ type: 'keep' });
    });
    return drawing.save();
  };
  // Whichever way the child leaves, the screen closes only when the drawing is saved. If the device is full, the family
  // decides whether to leave without.
  usePreventRemove(true, ({ data }) => {
    const isLeaving = wayOut.current !== undefined;
    wayOut.current = data.action;
    // Two quick presses leave one screen, not the one below as well.
    if (isLeaving) return;
    const go = () => navigation.dispatch(wayOut.current!);
    const leave = async () => {
      if (await keep()) go();
      else
        showAlert(t('shared:memoryWarning'), undefined, [
          { text: t('shared:tryAgain'), onPress: leave },
          { text: t('shared:close'), onPress: go },
        ]);
    };
    leave();
  });

  return {
    page,
    /** The key of the page. When it changes, the page and the drawing are loaded again. */
    opening,
    hasFailed,
    retry: () => {
      drawing.loadAgain();
      setFailed(false);
    },
    receive,
    setColor: (chosen = ERASING) => {
      color.current = chosen;
      page.current?.send({ type: 'color', data: chosen });
    },
    save: () => {
      if (isExporting.current || !isReady.current) return;
      isExporting.current = true;
      page.current?.send({ type: 'getImage' });
    },
  };
}

const GAP = moderateScale(SPACING.small);
const PANEL = moderateScale(66);
const BUTTON = { kind: 'xhuge', buttonColor: '#FFC960', borderColor: '#EC9631' } as const;

const styles = StyleSheet.create({
  screen: { flex: 1, flexDirection: 'row', backgroundColor: '#DCB274' },
  column: { alignItems: 'center' },
  top: { flex: 1 },
  button: { width: moderateScale(48) },
  clear: { marginBottom: moderateScale(SPACING.regular) },
  clearIcon: { width: moderateScale(36), height: moderateScale(36) },
  saveIcon: { width: moderateScale(48), height: moderateScale(53) },
  page: { marginLeft: GAP, marginRight: moderateScale(60) },
  failed: { flex: 1 },
  panel: { position: 'absolute', top: 0, bottom: 0, right: 0 },
});
