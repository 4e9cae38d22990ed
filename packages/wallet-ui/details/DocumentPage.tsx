/*
 * Shows one travel document with a details tab and an activity tab. This component owns the chosen
 * tab, which the tab bar and the swipe both change through `changeTab`. The owner check decides
 * whether details are hidden, and the header offers the eye button until it has passed. Activities
 * are loaded here and handed down along with their error.
 */
import { type CredentialActivity, CredentialActivityManager, type TravelDocument } from '@tarvo/wallet-core';
import { useState } from 'react';
import { Icons } from '../assets/Assets';
import { documentNameOf, useCredentialDisplay } from '../cards/credentialDisplay';
import { WalletPage } from '../components/WalletPage';
import { useLoaded } from '../hooks/useLoaded';
import { useNotice } from '../notices/NoticeHost';
import { claimLabelsOf, requestLineOf } from '../sharing/requestTexts';
import { useLocale } from '../texts/locale';
import { useT } from '../texts/translate';
import { DETAIL_TABS, DetailTabs } from './DetailTabs';
import { TravelDocumentDetailsContent } from './TravelDocumentDetailsContent';
import { useOwnerCheck } from './useOwnerCheck';
import { useTravelDocumentTabSwipeGesture } from './useTravelDocumentTabSwipeGesture';

interface DocumentPageProps {
  document: TravelDocument;
  onDelete(): void;
  onBack(): void;
}

export function DocumentPage({ document, onDelete, onBack }: DocumentPageProps) {
  const t = useT();
  const { locale } = useLocale();
  const showNotice = useNotice();
  const { displayData } = useCredentialDisplay({ credential: document });
  const { isAuthenticated, authenticate } = useOwnerCheck();
  // While neither `value` nor `error` is set, the list counts as loading.
  const activities = useLoaded(() => CredentialActivityManager.list(document));

  // Undefined until the first change, which can only be to the activity tab.
  const [chosenTab, setChosenTab] = useState<number>();
  const activeTabIndex = chosenTab ?? 0;
  // Pressing the details tab first must change nothing: 0 equals the active index, so `chosenTab`
  // stays undefined and the activity page stays unmounted. After a real change it remains a
  // number, even back on tab 0, which keeps that page mounted.
  const changeTab = (index: number) => index !== activeTabIndex && setChosenTab(index);
  const swipe = useTravelDocumentTabSwipeGesture({
    activeTabIndex,
    totalTabs: DETAIL_TABS.length,
    onTabChange: changeTab,
  });

  // The empty entry becomes a blank line between the request and the claim labels: two claims give
  // four lines. Without claims the list is empty, not an error.
  function showActivity({ type, airlineName, claims = [] }: CredentialActivity) {
    const lines = [requestLineOf(t, 'requested', airlineName, locale), '', ...claimLabelsOf(t, claims)];
    void showNotice({ title: t(type), message: lines.join('\n'), confirm: 'close' });
  }

  return (
    <WalletPage
      title={documentNameOf(displayData)}
      exit={{ onBack }}
      action={
        isAuthenticated
          ? undefined
          : { icon: Icons.Regular.Eye, label: t('authenticateToViewDetails'), onPress: authenticate }
      }
    >
      <DetailTabs activeIndex={activeTabIndex} onChange={changeTab} />
      <TravelDocumentDetailsContent
        {...swipe}
        travelDocument={document}
        portraitUri={document.portrait}
        isAuthenticated={isAuthenticated}
        activities={activities.value ?? []}
        isLoadingActivities={!activities.value && !activities.error}
        activitiesError={activities.error}
        hasActivatedActivityTab={chosenTab !== undefined}
        onDelete={onDelete}
        onActivityPress={showActivity}
      />
    </WalletPage>
  );
}
