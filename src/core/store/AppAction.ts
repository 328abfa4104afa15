import type * as auth from './authActions';
import type { clearStore } from './clearStore';
import type * as course from './courseActions';
import type { setSkin } from './dressUpActions';
import type * as global from './globalActions';
import type * as parentZone from './parentZoneActions';
import type { setStats } from './tamagotchiActions';
import type * as training from './trainingActions';

type Creators = typeof auth & typeof course & typeof global & typeof parentZone & typeof training;

/** Every plain action that the store knows. */
export type AppAction = ReturnType<Creators[keyof Creators] | typeof clearStore | typeof setSkin | typeof setStats>;
