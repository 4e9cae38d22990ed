/*
 * Chooses between the two last-seen views by whether the route brought a location. It loads
 * nothing about the tag itself; the config query supplies only the address of the FAQ.
 */
import { useMetaContentfulLuggoProConfigQuery } from '@tarvo/core/domains/content/queries/configs';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { ScreenProps } from '@tarvo/core/navigation/routes';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { useFloatingButtonClearance } from '@tarvo/ui/hooks/useCTAButtonStyle';
import { useHeaderNavigationV2 } from '@tarvo/ui/hooks/useHeaderNavigationV2';
import { PageContainer } from '@tarvo/ui/templates/PageContainer';
import { LuggoProLastSeenLocationFoundView } from './LuggoProLastSeenLocationFoundView';
import { LuggoProLastSeenLocationNotFoundView } from './LuggoProLastSeenLocationNotFoundView';

export function LuggoProLastSeenLocationScreen({ route }: ScreenProps<'LuggoProLastSeenLocationScreen'>) {
  const navigation = useTypedNavigation();
  const { t } = useSprintfTranslation();
  const [config] = useMetaContentfulLuggoProConfigQuery();
  const paddingBottom = useFloatingButtonClearance();
  // The route may have no params at all, which counts as having no location.
  const location = route.params?.location;
  useHeaderNavigationV2({ headerTitle: t('luggopro_last_seen_location') });

  // The content padding is dropped with a location so that the map can reach the edges. Until the
  // config has arrived, the FAQ address is an empty string, which leaves the link without effect.
  return (
    <PageContainer hasContentPadding={!location} contentContainerStyle={{ paddingBottom }}>
      {location ? (
        <LuggoProLastSeenLocationFoundView location={location} faqUrl={config?.json?.rc4FAQ ?? ''} />
      ) : (
        <LuggoProLastSeenLocationNotFoundView onBackPress={() => navigation.goBack()} />
      )}
    </PageContainer>
  );
}
