import { initializeI18n } from '@tarvo/core/language/initializeI18n';
import { registerRootComponent } from 'expo';
import { App } from './App';

initializeI18n();
registerRootComponent(App);
