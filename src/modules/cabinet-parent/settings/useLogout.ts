import { useContext, useRef } from 'react';
import { mayLeaveAccount } from '#/core/account/mayLeaveAccount';
import { UserService } from '#/core/account/UserService';
import { RootContext } from '#/shell/RootContext';

/**
 * Signs out, after which the app begins as on a new device. If something would be lost, the parent is warned before and
 * may stay.
 */
export function useLogout(): () => Promise<void> {
  const { reset } = useContext(RootContext);
  const isLeaving = useRef(false);
  return async () => {
    // A second press while the server is slow would ask the parent twice.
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
