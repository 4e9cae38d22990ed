import type { ChatRoomMessage } from '@tarvo/core/domains/chat/messages/chatRoomMessage';
import { useFrontCheck } from '@tarvo/core/navigation/front';
import { convertSpecialCharacters, removeHTMLTags } from '@tarvo/core/text/markup';
import { screenReader } from '@tarvo/platform/screenReader';
import { difference } from 'es-toolkit';
import { useEffect, useRef } from 'react';

/** Has the bot's and the agents' new messages read out. A browser does so by itself with what a log gains. */
export function useSpokenAnswers(messages: ChatRoomMessage[]) {
  const isInFront = useFrontCheck();
  const known = useRef(messages);
  useEffect(() => {
    const answers = difference(messages, known.current).filter(({ isUserInput }) => !isUserInput);
    known.current = messages;
    const words = answers.flatMap(({ text }) => text || []).join('\n');
    if (words && isInFront()) screenReader.announce(convertSpecialCharacters(removeHTMLTags(words)));
  }, [messages, isInFront]);
}
