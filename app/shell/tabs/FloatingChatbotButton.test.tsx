/*
 * Presses the floating button in a rendered navigator and checks its two effects, the navigation
 * and the logged tap.
 */
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { deviceLog } from '@tarvo/platform/simulator/deviceLog';
import { renderScreen } from '@tarvo/testing/render';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { FloatingChatbotButton } from './FloatingChatbotButton';

test('a press opens the chat room, and is reported with the tab under the button', async () => {
  await renderScreen('GeneralStack', () => <FloatingChatbotButton screen="Flights" tabBarTop={80} />);
  await fireEvent.press(screen.getByRole('button', { name: 'Ask me!' }));

  // The route renders the button itself and no nested navigator, so the requested inner screen
  // stays readable in its params. The log is polled, as the tap may arrive later.
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ screen: 'ChatRoomScreen' });
  await waitFor(() =>
    expect(JSON.stringify(deviceLog('analytics'))).toMatch(/chatbot_floating_tap.*"screen":"Flights"/),
  );
});
