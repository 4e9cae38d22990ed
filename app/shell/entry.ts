// First, so that no module gets hold of the text controls before they are patched.
import './prepareRuntime';
import 'react-native-gesture-handler';
import { registerBackgroundHandlers } from '@tarvo/core/domains/notifications/backgroundHandlers';
import { initializeI18n } from '@tarvo/core/language/initializeI18n';
import { registerRootComponent } from 'expo';
import { App } from './App';

registerBackgroundHandlers();
initializeI18n();
registerRootComponent(App);
