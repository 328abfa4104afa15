import { useContext } from 'react';
import { UserService } from '#/core/account/UserService';
import { RootContext } from '#/shell/RootContext';

/** Leaves the account; the app begins as on a new device. */
export function useLogout(): () => Promise<void> {
  const { reset } = useContext(RootContext);
  return async () => {
    await UserService.logout();
    reset();
  };
}
