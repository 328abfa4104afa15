import { useContext, useRef } from 'react';
import { mayLeaveAccount } from '#/core/account/mayLeaveAccount';
import { UserService } from '#/core/account/UserService';
import { RootContext } from '#/shell/RootContext';

/** Leaves the account, unless the parent would lose something and stays; the app begins as on a new device. */
export function useLogout(): () => Promise<void> {
  const { reset } = useContext(RootContext);
  const isLeaving = useRef(false);
  return async () => {
    // Pressed again while the server is slow, it would ask twice.
    if (isLeaving.current) return;
    isLeaving.current = true;
    try {
      if (!(await mayLeaveAccount())) return;
      await UserService.logout();
      reset();
    } finally {
      isLeaving.current = false;
    }
  };
}
