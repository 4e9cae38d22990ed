/** The one switch for every button that leads to the chat room. They are all off; links still open it. */
export function useChatbotEnabled(): boolean {
  return false;
}
