import {
  CommonActions,
  getActionFromState,
  type NavigationContainerRef,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native';
import { deviceEvents } from '../deviceEvents';
import type { RouteName, RouteParams } from './routeParams';
import type { AppScreenOptions } from './screenOptions';

type Container = NavigationContainerRef<RouteParams>;
type LinkedState = PartialState<NavigationState>;

/** Navigation for code outside of components. While no navigation container is mounted, its methods do nothing. */
export const NavigationService = new (class NavigationService {
  private container: { current: Container | null } = { current: null };
  private waiting: (() => void)[] = [];

  setTopLevelNavigator(container: { current: Container | null }): void {
    this.container = container;
  }

  isReady(): boolean {
    return this.container.current?.isReady() ?? false;
  }

  /** Goes back to the route when it is already open below, else opens it on top. */
  navigate<Name extends RouteName>(name: Name, params?: RouteParams[Name]): void {
    if (!this.isReady()) return;
    this.container.current?.dispatch(CommonActions.navigate(name, params as object | undefined, { pop: true }));
  }

  setParams(params: object): void {
    if (this.isReady()) this.container.current?.dispatch(CommonActions.setParams(params));
  }

  canGoBack(): boolean {
    return this.isReady() && (this.container.current?.canGoBack() ?? false);
  }

  goBack(count = 1): void {
    for (let step = 0; step < count && this.canGoBack(); step += 1) this.container.current?.goBack();
  }

  /** A screen that first has to save something stays until it has, and then leaves by itself. */
  goToTop(): void {
    let last: unknown;
    while (this.canGoBack() && this.container.current?.getRootState() !== last) {
      last = this.container.current?.getRootState();
      this.container.current?.goBack();
    }
  }

  getCurrentRoute(): { key: string; name: string; params?: object } | undefined {
    return this.isReady() ? this.container.current?.getCurrentRoute() : undefined;
  }

  getRouteParams(): object | undefined {
    return this.getCurrentRoute()?.params;
  }

  getCurrentOptions(): AppScreenOptions | undefined {
    return this.isReady() ? (this.container.current?.getCurrentOptions() as AppScreenOptions | undefined) : undefined;
  }

  /** Starts the whole app again, from the splash. */
  resetRoot(): void {
    if (this.isReady()) this.container.current?.resetRoot({ index: 0, routes: [{ name: 'Content' }] });
    deviceEvents.emit('app:reset', undefined);
  }

  /**
   * Opens the screen that a link names, now or once the splash has gone. The other screens stay open: to replace them
   * would mount `MainAppNavigator` a second time, and the first one, on leaving, would close the socket of the new one.
   */
  open(state: LinkedState, config: Parameters<typeof getActionFromState>[1]): void {
    const action = getActionFromState(state, config);
    if (action) this.whenReady(() => this.container.current?.dispatch(action));
  }

  /** Runs the action now, or once the splash has gone. */
  whenReady(action: () => void): void {
    if (this.isReady()) action();
    else this.waiting.push(action);
  }

  /** Runs the actions that `whenReady` has kept. Called when the splash has gone. */
  tryToRestoreState(): void {
    if (!this.isReady()) return;
    const actions = this.waiting;
    this.waiting = [];
    for (const action of actions) action();
  }
})();
