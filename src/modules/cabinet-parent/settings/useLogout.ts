import { useContext } from 'react';
import { mayLeaveAccount } from '#/core/account/mayLeaveAccount';
import { UserService } from '#/core/account/UserService';
import { RootContext } from '#/shell/RootContext';

/** Leaves the account, unless the parent would lose it and stays; the app begins as on a new device. */
export function useLogout(): () => Promise<void> {
  const { reset } = useContext(RootContext);
  return async () => {
    if (!(await mayLeaveAccount())) return;
    await UserService.logout();
    reset();
  };
}
