import { indoorMapEvents } from '@tarvo/platform/indoorMap/index.web';
import { sendNativeEvent } from '../nativeModule';

indoorMapEvents.subscribe(({ type, message }) => sendNativeEvent(type, { message }));
