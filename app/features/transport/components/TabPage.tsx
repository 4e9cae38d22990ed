/*
 * Builds a landing page with a title, a scrolling body and an optional floating button.
 * PageWithFoot receives the button as its foot and passes a style back to the render function,
 * which applies it to the scroll content.
 */
import { PillButton, type PillButtonProps } from '@tarvo/ui/atoms/PillButton';
import { PageWithFoot } from '@tarvo/ui/templates/PageWithFoot';
import { TEST_IDS } from '@tarvo/ui/testIds';
import type { ReactNode } from 'react';
import { PARKING_BUTTON_STYLE } from '../../booking/components/parkingButtonStyle';
import { TransportToAndFromAirportBasePage } from './TransportToAndFromAirportBasePage';

interface TabPageProps {
  title: string;
  children: ReactNode;
  floatingButton?: Pick<PillButtonProps, 'children' | 'isLoading' | 'onPress' | 'testID'>;
}

/**
 * Title and children travel on in page. The button's look is set after the spread, so a caller
 * decides only its label, loading state, press and test ID.
 */
export function TabPage({ floatingButton, ...page }: TabPageProps) {
  return (
    <PageWithFoot
      foot={
        floatingButton && (
          <PillButton
            {...floatingButton}
            variant="primaryBlue"
            isCompact={false}
            isActiveOpacityDisabled
            style={PARKING_BUTTON_STYLE}
          />
        )
      }
    >
      {(room) => (
        <TransportToAndFromAirportBasePage
          {...page}
          contentContainerStyle={room}
          testID={TEST_IDS.toFromAirportPage.landingPage.SCROLL_VIEW}
        />
      )}
    </PageWithFoot>
  );
}
