import type { SnapListHandle } from '@tarvo/ui/molecules/SnapList';
import { useRef, useState } from 'react';

/** Steps shown in a `PaginatedScrollView`, which a swipe or a button moves through. */
export function usePagedSteps(stepCount: number) {
  const pager = useRef<SnapListHandle>(null);
  const [currentStepIndex, goTo] = useState(0);
  const isLastStep = currentStepIndex === stepCount - 1;

  function goToNextStep() {
    if (isLastStep) return;
    pager.current?.scrollToPage(currentStepIndex + 1);
    goTo(currentStepIndex + 1);
  }

  return { pager, currentStepIndex, isLastStep, goTo, goToNextStep };
}
