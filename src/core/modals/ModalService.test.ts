import { appStore } from '../store/appStore';
import { ModalService } from './ModalService';
import type { ModalName } from './modals';

const component = () => null;
const getShown = () => appStore.getState().global.activeModal;

beforeEach(() => {
  ModalService.setRegistry([
    { modalName: 'SuccessVerticalModal', component, condition: () => true, weight: 100 },
    { modalName: 'SaveProgressModal', component, condition: () => true, weight: 100 },
    { modalName: 'RateModal', component, condition: ({ trigger }) => trigger === 'yes', weight: 100 },
  ]);
});

test('modals show one at a time, in the order they were asked for', async () => {
  await ModalService.tryToActivateModal('SuccessVerticalModal', { text: 'first' });
  await ModalService.tryToActivateModal('SuccessVerticalModal', { text: 'second' });
  await ModalService.tryToActivateModal('SaveProgressModal', null);
  expect(getShown()?.data).toEqual({ text: 'first' });
  ModalService.closeModal();
  expect(getShown()?.data).toEqual({ text: 'second' });
  ModalService.closeModal();
  expect(getShown()?.data).toEqual({});
  ModalService.closeModal();
  ModalService.closeModal();
  expect(getShown()).toBeNull();
});

test('only known modals whose condition holds show; those that wait are dropped for the next child', async () => {
  await ModalService.tryToActivateModal('Nobody' as ModalName);
  await ModalService.tryToActivateModal('RateModal', {}, { trigger: 'no' });
  expect(getShown()).toBeNull();
  await ModalService.tryToActivateModal('RateModal', {}, { trigger: 'yes' });
  await ModalService.tryToActivateModal('SaveProgressModal');
  ModalService.forgetWaiting();
  ModalService.closeModal();
  expect(getShown()).toBeNull();
});
