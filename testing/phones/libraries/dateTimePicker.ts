import { newestPicker, showDialog } from '@tarvo/platform/dateTimePicker/index.web';
import { addNativeModule, frontView, isAndroid } from '../nativeModule';

type Dialog = Parameters<typeof showDialog>[0];

/** Moments cross over as numbers. */
interface Options {
  value: number;
  minimumDate?: number;
  maximumDate?: number;
}

const dateOf = (moment?: number) => (moment === undefined ? undefined : new Date(moment));

const dialog = (type: Dialog) => ({
  async open({ value, minimumDate, maximumDate }: Options) {
    const request = { value: new Date(value), minDate: dateOf(minimumDate), maxDate: dateOf(maximumDate) };
    const date = await showDialog(type, request);
    return date ? { action: `${type}SetAction`, timestamp: date.getTime() } : { action: 'dismissedAction' };
  },
});

addNativeModule('RNCDatePicker', dialog('date'));
addNativeModule('RNCTimePicker', dialog('time'));
// Looked for at the start, but never opened.
addNativeModule('RNCMaterialDatePicker', {});
addNativeModule('RNCMaterialTimePicker', {});

const turnWheels = (date: Date) =>
  frontView('RNDateTimePicker')?.onChange({ nativeEvent: { timestamp: date.getTime() } });

if (!isAndroid) beforeEach(() => newestPicker.set(turnWheels));
