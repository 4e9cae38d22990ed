/*
 * Checks that a notice takes no touch right after it appears, so that the second tap of a double
 * press can't confirm it.
 */
import { renderInApp } from '@tarvo/testing/render';
import { passTime, pressButton } from '@tarvo/testing/steps';
import { screen } from '@testing-library/react-native';
import { CustomButton } from '../components/CustomButton';
import { NoticeHost, useNotice } from './NoticeHost';

const deleted = jest.fn();

function DeleteButton() {
  const showNotice = useNotice();
  const ask = () => showNotice({ title: 'Sure?', confirm: 'yesDeleteIt', dismiss: 'noKeepIt' });
  return <CustomButton onPressed={() => void ask().then(deleted)}>Delete</CustomButton>;
}

test('a double press on what asks a question does not answer it', async () => {
  // Under fake timers the sheet's settling time does not run out by itself between the two
  // presses.
  jest.useFakeTimers();
  await renderInApp(
    <NoticeHost>
      <DeleteButton />
    </NoticeHost>,
  );
  await pressButton('Delete');
  await pressButton('Yes, delete it');
  expect(deleted).not.toHaveBeenCalled();

  // After 300 ms the sheet has settled, and the same button now confirms.
  await passTime(300);
  await pressButton('Yes, delete it');
  expect(deleted).toHaveBeenCalledWith(true);
  expect(screen.queryByText('Sure?')).toBeNull();
});
