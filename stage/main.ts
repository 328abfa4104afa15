import { SHORT_SIDE, STAGE_MESSAGE, type StageMessage } from '#contract/stage';
import './main.css';
import { fitDevice, getFillingScale, type Placement } from './placement';

/** This page shows the app in one of these devices, which turns when a screen of the app asks for it. */
const DEVICES = { phone: { long: 844, short: 390 }, tablet: { long: 1112, short: 834 } };
type DeviceName = keyof typeof DEVICES;
type Orientation = StageMessage['orientation'];

const MARGIN = { x: 24, top: 24, bottom: 60 };
const STORED_DEVICE = 'stage:device';
/** Until an app that couldn't be loaded is asked for again. */
const PAUSE_MS = 2000;

const frame = document.getElementById('app') as HTMLIFrameElement;
const device = document.getElementById('device') as HTMLElement;
const buttons = document.querySelectorAll<HTMLButtonElement>('[data-device]');
/** With `?window` in the address, the app fills the window without a device around it. */
const isWholeWindow = new URLSearchParams(location.search).has('window');
const startShort = Math.min(innerWidth, innerHeight);

let orientation: Orientation = 'portrait';
let name = readDevice();
let fillingScale = 1;

function readDevice(): DeviceName {
  try {
    return localStorage.getItem(STORED_DEVICE) === 'tablet' ? 'tablet' : 'phone';
  } catch {
    // This browser lets pages store nothing.
    return 'phone';
  }
}

function storeDevice(): void {
  try {
    localStorage.setItem(STORED_DEVICE, name);
  } catch {
    // Without storage the choice holds until the page is closed.
  }
}

/** Whether this is a phone or a tablet, even one with a trackpad or a pen. It shows the app alone. */
const isRealDevice = () => matchMedia('(pointer: coarse)').matches;

/** `keepsScale`: an app that fills the window gets more or less room, but its texts stay as large as they are. */
function draw(keepsScale = false): void {
  const isAlone = isWholeWindow || isRealDevice();
  const short = isAlone ? startShort : DEVICES[name].short;
  frame.setAttribute(SHORT_SIDE, String(short));
  const drawn = isAlone ? undefined : drawDevice();
  document.body.classList.toggle('whole', !drawn);
  if (!drawn) fillWindow(short, keepsScale);
  for (const button of buttons) button.setAttribute('aria-pressed', String(button.dataset.device === name));
}

function drawDevice(): Placement | undefined {
  const { x, top, bottom } = MARGIN;
  const room = { width: innerWidth - 2 * x, height: innerHeight - top - bottom };
  const placement = fitDevice(DEVICES[name], room, orientation);
  if (placement) place(placement, `translateY(${(top - bottom) / 2}px)`);
  return placement;
}

/** If the system doesn't turn the screen, the app is drawn turned by 90 degrees, and the child turns the tablet. */
function fillWindow(short: number, keepsScale: boolean): void {
  const isTurned = isRealDevice() && isHeldOtherwise();
  const [width, height] = isTurned ? [innerHeight, innerWidth] : [innerWidth, innerHeight];
  if (!keepsScale) fillingScale = getFillingScale({ width, height }, short, orientation);
  const scale = fillingScale;
  place({ width: width / scale, height: height / scale, scale }, isTurned ? 'rotate(90deg)' : '');
}

/** The keyboard of a phone or tablet may lower the page then. */
const isTyping = () => isRealDevice() && Boolean(frame.contentDocument?.activeElement?.matches('input, textarea'));

/**
 * The window's shape doesn't tell how a tablet is held: beside another app the window is narrow, and above a keyboard
 * it is low.
 */
function isHeldOtherwise(): boolean {
  const isHeldUpright = screen.orientation ? screen.orientation.type.startsWith('portrait') : innerHeight > innerWidth;
  // A narrow window shows upright screens well, however the tablet is held.
  return orientation === 'landscape' ? isHeldUpright : !isHeldUpright && innerWidth > innerHeight;
}

function place({ width, height, scale }: Placement, transform: string): void {
  device.style.width = `${width}px`;
  device.style.height = `${height}px`;
  device.style.transform = `translate(-50%, -50%) ${transform} scale(${scale})`;
}

function turnRealDevice(): void {
  const screenOrientation = screen.orientation as ScreenOrientation & { lock?(to: Orientation): Promise<void> };
  // Only full-screen pages on phones and tablets may turn the screen.
  if (document.fullscreenElement) screenOrientation.lock?.(orientation).catch(() => {});
}

addEventListener('message', (event: MessageEvent<Partial<StageMessage>>) => {
  if (event.source !== frame.contentWindow || event.origin !== location.origin) return;
  if (event.data?.type !== STAGE_MESSAGE || !event.data.orientation) return;
  orientation = event.data.orientation;
  draw();
  turnRealDevice();
});

for (const button of buttons) {
  button.addEventListener('click', () => {
    if (name === button.dataset.device) return;
    name = button.dataset.device as DeviceName;
    storeDevice();
    draw();
    // The app computes its sizes only at its start.
    frame.contentWindow?.location.reload();
  });
}

addEventListener('resize', () => draw(isTyping()));
frame.addEventListener('load', () => {
  // The line has failed, and the browser shows an error of its own in place of the app.
  if (!frame.contentDocument?.getElementById('root')) {
    setTimeout(() => frame.setAttribute('src', '/app/'), PAUSE_MS);
    return;
  }
  // The first touch inside the app takes a real tablet to full screen, where it can be turned.
  frame.contentWindow?.addEventListener(
    'pointerup',
    () => {
      if (isRealDevice()) document.documentElement.requestFullscreen?.().then(turnRealDevice, () => {});
    },
    { once: true },
  );
});
draw();
