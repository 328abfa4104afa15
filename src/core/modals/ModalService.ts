import { appStore } from '../store/appStore';
import { setActiveModal } from '../store/globalActions';
import type { ActiveModal, ModalData, ModalName, ModalRegistryEntry } from './modals';

/** Shows the app's modals one at a time, in the order they were asked for. */
export const ModalService = new (class ModalService {
  private registry: readonly ModalRegistryEntry[] = [];
  private queue: ActiveModal[] = [];
  private count = 0;

  /** `src/app` hands over its `MODAL_REGISTRY` before the first screen. */
  setRegistry(registry: readonly ModalRegistryEntry[]): void {
    this.registry = registry;
  }

  async tryToActivateModal<Name extends ModalName>(
    modalName: Name,
    data?: ModalData[Name] | null,
    conditionArgs: { trigger?: string } = {},
  ): Promise<void> {
    const entry = this.registry.find(other => other.modalName === modalName);
    if (!entry || !(await entry.condition(conditionArgs))) return;
    this.count += 1;
    const asked = { ...entry, data: data ?? {}, number: this.count };
    this.queue = [...this.queue, asked].sort((one, other) => one.weight - other.weight);
    this.showNext();
  }

  closeModal(): void {
    if (appStore.getState().global.activeModal) appStore.dispatch(setActiveModal(null));
    this.showNext();
  }

  /** Closes the open modal; those that wait are dropped. */
  closeAll(): void {
    this.forgetWaiting();
    this.closeModal();
  }

  /** Drops the modals that wait: they were meant for the child who was signed in before. */
  forgetWaiting(): void {
    this.queue = [];
  }

  private showNext(): void {
    if (appStore.getState().global.activeModal) return;
    const [next, ...waiting] = this.queue;
    if (!next) return;
    this.queue = waiting;
    appStore.dispatch(setActiveModal(next));
  }
})();
