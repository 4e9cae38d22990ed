/*
 * Places a chatbot button above the tab bar and, on a press, logs the tap with the current tab's
 * name and then opens the chat room inside `GeneralStack`.
 */
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { navigationRef } from '@tarvo/core/navigation/navigationRef';
import { ChatbotButton } from '@tarvo/ui/atoms/ChatbotButton';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet } from 'react-native';

interface FloatingChatbotButtonProps {
  /** The tab that it floats over. */
  screen?: string;
  /**
   * Distance from the container's bottom edge to the top of the bar, inset included.
   */
  tabBarTop: number;
}

export function FloatingChatbotButton({ screen, tabBarTop }: FloatingChatbotButtonProps) {
  const logTap = useLogTap();

  function openChat() {
    logTap('chatbot', { screen });
    navigationRef.navigate('GeneralStack', { screen: 'ChatRoomScreen' });
  }

  return <ChatbotButton containerStyle={[styles.floating, { bottom: tabBarTop }]} onPress={openChat} />;
}

const styles = StyleSheet.create({ floating: { position: 'absolute', right: SPACINGS.c16 } });
