import { LoadingSpinner } from '@tarvo/ui/atoms/LoadingSpinner';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { Answered } from '@tarvo/ui/molecules/Answered';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { useEntryDecision } from './useEntryDecision';

/** The one way into the tag feature. It replaces itself with the screen that fits. */
export function LuggoCoordinatorScreen() {
  useHeaderNavigationV2();
  const question = useEntryDecision();
  return (
    <PageContainer>
      <Answered by={[question]}>
        <LoadingSpinner />
      </Answered>
    </PageContainer>
  );
}
