import { useState } from 'react';
import { appStore } from '#/core/store/appStore';
import type { ModalData, ModalName } from './modals';

/** The data that the shown modal was asked for with, as it was when the modal opened. */
export function useModalData<Name extends ModalName>(): ModalData[Name] {
  const [data] = useState(() => (appStore.getState().global.activeModal?.data ?? {}) as ModalData[Name]);
  return data;
}
