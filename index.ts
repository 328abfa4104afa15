import { registerRootComponent } from 'expo';
import { App } from '#/shell/app/App';

registerRootComponent(App);
