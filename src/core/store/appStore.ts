import { useDispatch, useSelector } from 'react-redux';
import { applyMiddleware, combineReducers, legacy_createStore as createStore } from 'redux';
import { type ThunkAction, type ThunkDispatch, thunk } from 'redux-thunk';
import type { AppAction } from './AppAction';
import { authReducer } from './authReducer';
import { courseReducer } from './courseReducer';
import { dressUpReducer } from './dressUpReducer';
import { globalMiddleware } from './globalMiddleware';
import { globalReducer } from './globalReducer';
import { parentZoneReducer } from './parentZoneReducer';
import { tamagotchiReducer } from './tamagotchiReducer';
import { trainingReducer } from './trainingReducer';

const rootReducer = combineReducers({
  auth: authReducer,
  course: courseReducer,
  training: trainingReducer,
  global: globalReducer,
  dressUp: dressUpReducer,
  tamagotchi: tamagotchiReducer,
  parentZone: parentZoneReducer,
});

export type AppState = ReturnType<typeof rootReducer>;
export type AppDispatch = ThunkDispatch<AppState, undefined, AppAction>;
/** An action that loads or decides something before it dispatches others. */
export type AppThunk<Result = void> = ThunkAction<Result, AppState, undefined, AppAction>;

/** Everything that more than one screen needs. It is rebuilt at every start and never stored. */
export const appStore = createStore(
  rootReducer,
  undefined,
  applyMiddleware<AppDispatch, AppState>(thunk, globalMiddleware),
);

/** Reads a value from the store. The component is drawn again when that value changes. */
export const useAppSelector = useSelector.withTypes<AppState>();
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
