/*
 * Tours the screens with damaged or failing answers and expects no render errors. The first test
 * makes the reference data fail outright; the second leaves gaps in answers and also looks for
 * stray words.
 */
import { sandbox } from '../sandbox';
import { REFERENCE_DATA } from './scenes/start';
import { strayWords } from './steps';
import { tour } from './tour';
import { launch, renderErrors, setUpPhone } from './wholeApp';

test('the screens open with live flights and timetables, but no reference data ever loaded', async () => {
  setUpPhone();
  // Set before the launch, so that not even the requests made at the start succeed.
  for (const operation of REFERENCE_DATA) sandbox.fault({ operation, status: 500 });
  await launch();
  await tour();
  expect(renderErrors()).toEqual([]);
});

test.each([0, 1, 2])('the screens open with gaps in every answer (%d)', async (gaps) => {
  setUpPhone();
  sandbox.fault({ operation: '*', gaps });
  // Sound, since without them nobody gets in.
  sandbox.fault({ operation: 'contentfulControllerFindTermsAndConditionsById' });
  await launch();
  await tour();
  expect(renderErrors()).toEqual([]);
  expect(strayWords()).toEqual([]);
});
