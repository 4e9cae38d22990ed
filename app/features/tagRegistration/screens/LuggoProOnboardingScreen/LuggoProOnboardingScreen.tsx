/*
 * Shows the setup instructions for the tag as pages that can be swiped or stepped through with a
 * button. The step hook holds the current index, which the button, the indicator and the analytics
 * all read. Both the close button and the last step go back to the previous screen.
 */
import {
  FIREBASE_SCREEN_NAME_MAPPING,
  LUGGO_PRO_BUTTON_NAME_MAPPING,
} from '@tarvo/core/analytics/labels/tags';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useLogPageEvent } from '@tarvo/core/analytics/useTrackingHelper';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { ActionPage } from '@tarvo/ui/templates/ActionPage';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { PaginatedScrollView } from '../../components/PaginatedScrollView';
import { StageIndicator } from '../../components/StageIndicator';
import { usePagedSteps } from '../../hooks/usePagedSteps';
import { LuggoProOnboardingStepView } from './LuggoProOnboardingStepView';

/**
 * The length of this list sets the number of pages and the total in the indicator, so a step can
 * be added here alone. Titles serve as React keys and must differ. Marking the list as const keeps
 * the translation keys as literal types instead of widening them to string.
 */
const STEPS = [
  {
    title: 'luggo_pro_setup_onboarding_step_charge_header',
    imageName: 'LuggoPro/ic_Charge/ic_Charge',
    descriptionTitle: 'luggo_pro_setup_onboarding_step_charge_subheader',
    descriptionBody: 'luggo_pro_setup_onboarding_step_charge_body',
  },
  {
    title: 'luggo_pro_setup_onboarding_step_turn_on_header',
    imageName: 'LuggoPro/ic_LGP-insidebag/ic_LGP-insidebag',
    descriptionTitle: 'luggo_pro_setup_onboarding_step_turn_on_subheader',
    descriptionBody: 'luggo_pro_setup_onboarding_step_turn_on_body',
  },
  {
    title: 'luggo_pro_setup_onboarding_step_track_flight_header',
    imageName: 'LuggoPro/ic_TrackFlight/ic_TrackFlight',
    descriptionTitle: 'luggo_pro_setup_onboarding_step_track_flight_subheader',
    descriptionBody: 'luggo_pro_setup_onboarding_step_track_flight_body',
  },
] as const;

/**
 * Shared by the page event and the taps, so both report the same screen name.
 */
const SCREEN = { screen_name: FIREBASE_SCREEN_NAME_MAPPING.luggoProOnboardingScreen };

export function LuggoProOnboardingScreen() {
  const navigation = useTypedNavigation();
  const { t } = useSprintfTranslation();
  // Read from the window hook, so the page width follows a rotation or resize.
  const { width } = useWindowDimensions();
  const logTap = useLogTap(SCREEN);
  const { pager, currentStepIndex, isLastStep, goTo, goToNextStep } = usePagedSteps(STEPS.length);

  // The tap is logged before leaving, while the screen is still in place.
  useHeaderNavigationV2({
    onHeaderLeftButtonPress() {
      logTap('luggoProOnBoardingCloseSetupOnboardingButtonTap');
      navigation.goBack();
    },
  });
  useLogPageEvent({
    pageName: 'luggoProOnboardingScreen',
    firebase: { eventType: 'screen', eventParams: SCREEN },
  });

  // The logged index counts from 1 and is sent as text: the first page gives "1" and the third
  // "3". The button name is chosen from the same isLastStep as the label, so the log matches what
  // the user saw.
  function next() {
    logTap('luggoProOnBoardingNextStepButtonTap', {
      index: String(currentStepIndex + 1),
      button_name: LUGGO_PRO_BUTTON_NAME_MAPPING[isLastStep ? 'FINISH_BUTTON_NAME' : 'NEXT_STEP_BUTTON_NAME'],
    });
    if (isLastStep) navigation.goBack();
    else goToNextStep();
  }

  // A swipe reports its page through goTo, which keeps the indicator and the button label in step
  // with the pager. Vertical scrolling of the page itself is off, leaving the gesture to the
  // pager.
  return (
    <ActionPage
      scrollEnabled={false}
      hasContentPadding={false}
      contentContainerStyle={styles.page}
      action={{
        children: t(isLastStep ? 'luggo_pro_setup_onboarding_finish' : 'luggo_pro_setup_onboarding_next'),
        onPress: next,
      }}
    >
      <PaginatedScrollView ref={pager} width={width} onPageChange={goTo}>
        {STEPS.map((step) => (
          <LuggoProOnboardingStepView key={step.title} {...step} />
        ))}
      </PaginatedScrollView>
      <StageIndicator currentStep={currentStepIndex + 1} totalSteps={STEPS.length} />
    </ActionPage>
  );
}

/**
 * Lets the content fill the height between the header and the button, as the page does not scroll.
 */
const styles = StyleSheet.create({ page: { flex: 1 } });
