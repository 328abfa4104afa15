import { useState } from 'react';
import type { ModalData, ModalName } from '#/core/modals/modals';
import { appStore } from '#/core/store/appStore';

/** The data that the shown modal was asked for with, as it was when the modal opened. */
export function useModalData<Name extends ModalName>(): ModalData[Name] {
  const [data] = useState(() => (appStore.getState().global.activeModal?.data ?? {}) as ModalData[Name]);
  return data;
}
