import type { Question } from '@tarvo/core/http/question';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { Answered } from '@tarvo/ui/molecules/Answered';
import { useEffect } from 'react';

/** Stands in for the message that a link names, and leaves the screen once it is known not to exist. */
export function PendingMessage({ question }: { question: Question }) {
  const { goBack } = useHeaderNavigationV2();
  return (
    <Answered by={[question]}>
      <Departure goBack={goBack} />
    </Answered>
  );
}

function Departure({ goBack }: { goBack(): void }) {
  useEffect(() => goBack(), [goBack]);
  return null;
}
