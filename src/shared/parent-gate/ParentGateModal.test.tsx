/*
 * Plays through the gate as a user would: it reads the words on the screen, presses the keys and
 * moves fake time forward. `openGate` hands the callbacks to the real ModalService and store and
 * then renders the modal itself, so the tests cover the data's whole way. Sound and analytics are
 * mocked.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ModalService } from '#/core/modals/ModalService';
import { appStore } from '#/core/store/appStore';
import { clearStore } from '#/core/store/clearStore';

import { ParentGateModal } from './ParentGateModal';
import { DIGITS, generateRandomSequence } from './parentGate';

jest.mock('../SoundService', () => ({ SoundService: { playSound: jest.fn(), playCallYourParents: jest.fn() } }));
jest.mock('#/core/analytics/Analytics', () => ({ Analytics: { reportEvent: jest.fn() } }));

/**
 * Inside `act`, so that state changes made by timers are rendered before the next check.
 */
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const type = (digits: readonly number[]) => {
  for (const digit of digits) fireEvent.press(screen.getByRole('button', { name: String(digit) }));
};
/** The digits in the order in which their words stand there. */
const readTask = () => {
  // The pattern is anchored at both ends, so a sentence that merely contains such a word doesn't
  // match.
  const words = Object.entries(DIGITS).map(([digit, getWord]) => ({ digit: Number(digit), word: getWord() }));
  return screen
    .getAllByText(new RegExp(`^(${words.map(({ word }) => word).join('|')})$`))
    .map(({ props }) => words.find(({ word }) => word === props.children)!.digit);
};

async function openGate() {
  const calls = { onSuccess: jest.fn(), onFail: jest.fn(), onClose: jest.fn() };
  ModalService.setRegistry([
    { modalName: 'ParentGateModal', component: ParentGateModal, condition: () => true, weight: 100 },
  ]);
  // The modal reads its callbacks from the service's data, so this has to come before the render.
  await ModalService.tryToActivateModal('ParentGateModal', { type: 'horizontal', ...calls });
  const view = render(
    <ParentGateModal
      onClose={() => {
        calls.onClose();
        ModalService.closeModal();
      }}
    />,
  );
  return { ...calls, close: () => view.unmount() };
}

// Without a cleared store, a gate that was passed in one test could open by itself in the next.
beforeEach(() => {
  jest.useFakeTimers();
  appStore.dispatch(clearStore());
});
afterEach(() => jest.useRealTimers());

it('opens for the right digits, and for 15 seconds without asking', async () => {
  const first = await openGate();
  type(readTask());
  expect(first.onSuccess).not.toHaveBeenCalled();
  wait(100);
  expect([first.onSuccess.mock.calls.length, first.onClose.mock.calls.length]).toEqual([1, 1]);
  first.close();

  // The skipped second opening doesn't prolong the 15 seconds: the third comes 10 + 6 = 16 seconds
  // after the right answer and has to ask again.
  wait(10_000);
  const second = await openGate();
  expect(second.onSuccess).toHaveBeenCalledTimes(1);
  second.close();

  wait(6_000);
  const third = await openGate();
  expect(third.onSuccess).not.toHaveBeenCalled();
});

it('judges wrong digits once, empties the answer and closes after the shake', async () => {
  const gate = await openGate();
  const task = readTask();
  // The three digits differ, so the reversed order is wrong in any case.
  type([...task].reverse());
  wait(100);
  expect(gate.onFail).toHaveBeenCalledTimes(1);
  expect(screen.getAllByText('_')).toHaveLength(3);
  // Even the right digits don't count any more while the answer shakes.
  type(task);
  // The gate closes 500 + 200 = 700 ms after the judgement, so it's still open at 650.
  wait(650);
  expect(gate.onClose).not.toHaveBeenCalled();
  wait(50);
  expect([gate.onSuccess.mock.calls.length, gate.onClose.mock.calls.length]).toEqual([0, 1]);
});

it('takes a digit back', async () => {
  const gate = await openGate();
  const task = readTask();
  // Must differ from the first digit asked for, or the test would pass without the erase key.
  const wrong = task[0] === 5 ? 6 : 5;
  type([wrong]);
  fireEvent.press(screen.getByRole('button', { name: '⌫' }));
  type(task);
  wait(100);
  expect(gate.onSuccess).toHaveBeenCalledTimes(1);
});

it('does nothing more once it is closed', async () => {
  const gate = await openGate();
  type(readTask());
  // Closed within the 100 ms in which the last digit is still being shown.
  gate.close();
  wait(1000);
  expect(gate.onSuccess).not.toHaveBeenCalled();
  expect(appStore.getState().global.isParentGatePassed).toBe(false);
});

it('asks for three different digits', () => {
  // The draw is random, so a single one would prove little.
  for (let draw = 0; draw < 100; draw += 1) expect(new Set(generateRandomSequence()).size).toBe(3);
});
