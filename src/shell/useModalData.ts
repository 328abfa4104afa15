import { useState } from 'react';
import type { ModalData, ModalName } from '#/core/modals/modals';
import { appStore } from '#/core/store/appStore';

/** For a modal: the data that its caller gave to `tryToActivateModal`. It stays the same while the modal closes. */
export function useModalData<Name extends ModalName>(): ModalData[Name] {
  const [data] = useState(() => (appStore.getState().global.activeModal?.data ?? {}) as ModalData[Name]);
  return data;
}
