/** The one switch for every button that leads to the chat room. They are all off. */
export function useChatbotEnabled(): boolean {
  return false;
}
