/*
 * Presses both buttons of an open announcement, then folds it and looks for them again.
 */
import { renderInApp } from '@tarvo/testing/render';
import { fireEvent, screen } from '@testing-library/react-native';
import { Announcement } from './Announcement';

test('its message and its close icon can be pressed, but are out of reach once it has folded', async () => {
  const handlers = { onMessagePress: jest.fn(), onClose: jest.fn() };
  await renderInApp(
    <Announcement visible {...handlers}>
      Car Park 4 is closed
    </Announcement>,
  );
  // The two buttons are the message and the cross. One call for each handler shows that neither
  // press sets off the other.
  for (const button of screen.getAllByRole('button')) await fireEvent.press(button);
  expect(handlers.onMessagePress).toHaveBeenCalledTimes(1);
  expect(handlers.onClose).toHaveBeenCalledTimes(1);

  await screen.rerender(
    <Announcement visible={false} {...handlers}>
      Car Park 4 is closed
    </Announcement>,
  );
  // The content is still rendered when folded. The query finds nothing because the frame is hidden
  // from accessibility, which role queries respect.
  expect(screen.queryAllByRole('button')).toEqual([]);
});
