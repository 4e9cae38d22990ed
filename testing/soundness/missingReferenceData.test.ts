import { sandbox } from '../sandbox';
import { REFERENCE_DATA } from './scenes/start';
import { tour } from './tour';
import { launch, renderErrors, setUpPhone } from './wholeApp';

test('the screens open with live flights and timetables, but no reference data ever loaded', async () => {
  setUpPhone();
  for (const operation of REFERENCE_DATA) sandbox.fault({ operation, status: 500 });
  await launch();
  await tour();
  expect(renderErrors()).toEqual([]);
});
