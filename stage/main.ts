import { STAGE_MESSAGE, type StageMessage } from '#contract/stage';
import './main.css';

/** This page shows the app in one of these devices, which turns when a screen of the app asks for it. */
const DEVICES = { phone: { long: 844, short: 390 }, tablet: { long: 1112, short: 834 } };
type DeviceName = keyof typeof DEVICES;
type Orientation = StageMessage['orientation'];

const EDGE = 14;
const MARGIN = { x: 24, top: 24, bottom: 60 };
const STORED_DEVICE = 'stage:device';

const frame = document.getElementById('app') as HTMLIFrameElement;
const device = document.getElementById('device') as HTMLElement;
const buttons = document.querySelectorAll<HTMLButtonElement>('[data-device]');
/** With `?window` in the address, the app fills the window without a device around it. */
const isWholeWindow = new URLSearchParams(location.search).has('window');
const startShort = Math.min(innerWidth, innerHeight);

let orientation: Orientation = 'portrait';
let name = readDevice();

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

function draw(): void {
  document.body.classList.toggle('whole', isWholeWindow || isRealDevice());
  if (isRealDevice()) fillScreen();
  else if (isWholeWindow) fillWindow();
  else fitWindow();
  for (const button of buttons) button.setAttribute('aria-pressed', String(button.dataset.device === name));
}

function fitWindow(): void {
  const { long, short } = DEVICES[name];
  const [width, height] = orientation === 'landscape' ? [long, short] : [short, long];
  const scale = Math.min(
    (innerWidth - 2 * MARGIN.x) / (width + 2 * EDGE),
    (innerHeight - MARGIN.top - MARGIN.bottom) / (height + 2 * EDGE),
  );
  place(width, height, `translateY(${(MARGIN.top - MARGIN.bottom) / 2}px) scale(${scale})`);
}

/** If the system doesn't turn the screen, the app is drawn turned by 90 degrees, and the child turns the tablet. */
function fillScreen(): void {
  const isHeldOtherwise = innerWidth > innerHeight !== (orientation === 'landscape');
  if (isHeldOtherwise) place(innerHeight, innerWidth, 'rotate(90deg)');
  else place(innerWidth, innerHeight);
}

/** The app computes its sizes only at its start. So the whole picture is scaled when the window grows or shrinks. */
function fillWindow(): void {
  const scale = Math.min(innerWidth, innerHeight) / startShort;
  place(innerWidth / scale, innerHeight / scale, `scale(${scale})`);
}

function place(width: number, height: number, transform = ''): void {
  device.style.width = `${width}px`;
  device.style.height = `${height}px`;
  device.style.transform = `translate(-50%, -50%) ${transform}`;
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

addEventListener('resize', draw);
frame.addEventListener('load', () => {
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
