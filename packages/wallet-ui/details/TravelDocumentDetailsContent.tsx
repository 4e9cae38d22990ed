/*
 * Places the details and the activity side by side as two pages, in a row twice as wide as the
 * window, and clips whatever lies outside. The swipe hook's results arrive as props: the detector
 * takes the pan gesture and the row wears the animated style. The two pages scroll vertically on
 * their own. Opening the photo scrolls the details page to its end, because the portrait unfolds
 * near the bottom.
 */
import type { CredentialActivity, TravelDocument } from '@tarvo/wallet-core';
import { memo, useRef } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { getCredentialDisplay } from '../cards/credentialDisplay';
import { CustomButton, CustomButtonSize } from '../components/CustomButton';
import { CustomSpinner } from '../components/CustomSpinner';
import { PAGE_MARGIN } from '../components/WalletPage';
import { WalletText } from '../components/WalletText';
import { useLocale } from '../texts/locale';
import { useT } from '../texts/translate';
import { TravelDocumentActivity } from './TravelDocumentActivity';
import { TravelDocumentDetailsItems } from './TravelDocumentDetailsItems';
import type { useTravelDocumentTabSwipeGesture } from './useTravelDocumentTabSwipeGesture';

/**
 * Extends the result of the swipe hook, so that the parent can spread it straight into the props.
 */
interface ContentProps extends ReturnType<typeof useTravelDocumentTabSwipeGesture> {
  travelDocument?: TravelDocument;
  portraitUri?: string;
  isAuthenticated: boolean;
  /**
   * Left out, it means that the details are ready.
   */
  isLoadingDetails?: boolean;
  activities: CredentialActivity[];
  isLoadingActivities: boolean;
  activitiesError: unknown;
  /**
   * Holds back the activity page until its tab is first chosen. The empty View of the same width
   * keeps its place in the row, and since DocumentPage does not reset the flag, the page keeps its
   * scroll position afterwards.
   */
  hasActivatedActivityTab: boolean;
  onDelete(): void;
  onActivityPress(activity: CredentialActivity): void;
}

export const TravelDocumentDetailsContent = memo(function TravelDocumentDetailsContent(props: ContentProps) {
  const { travelDocument, activities, isLoadingActivities, activitiesError } = props;
  const t = useT();
  const { locale } = useLocale();
  // Sets the width of both pages and the row, so they must change together: a window of 400 points
  // gives a row of 800, with the activity page starting at 400.
  const { width } = useWindowDimensions();
  // Lets the photo section, which has no access to the scroll view around it, trigger the scroll
  // through `onPhotoExpanded`.
  const detailsPage = useRef<ScrollView>(null);
  // True in just the case where TravelDocumentActivity shows its empty note. The scroll content is
  // then stretched to the full height, so that the note sits in the middle; a spinner or a failure
  // stays near the top. If the conditions there change, this one has to follow.
  const hasNoActivity = !isLoadingActivities && !activitiesError && activities.length === 0;

  // `pan-y` leaves vertical scrolling to the browser on the web. `collapsable={false}` keeps the
  // View from being flattened away on Android, as the detector needs a native view to attach to.
  return (
    <GestureDetector gesture={props.panGesture} touchAction="pan-y">
      <View collapsable={false} style={styles.window}>
        <Animated.View style={[styles.row, { width: 2 * width }, props.animatedStyle]}>
          <View style={{ width }}>
            <ScrollView
              ref={detailsPage}
              showsVerticalScrollIndicator={false}
              contentContainerStyle={styles.page}
            >
              {props.isLoadingDetails ? (
                <CustomSpinner />
              ) : (
                <TravelDocumentDetailsItems
                  isHidden={!props.isAuthenticated}
                  travelDocument={travelDocument}
                  portraitUri={props.portraitUri}
                  onPhotoExpanded={() => detailsPage.current?.scrollToEnd({ animated: true })}
                />
              )}
              <WalletText variant="note" color="textNeutralSecondary" isCentred style={styles.notice}>
                {t('digitalTravelDocumentExpiryNotice')}
              </WalletText>
              <CustomButton
                variant="secondary"
                size={CustomButtonSize.SMALL}
                isFullWidth={false}
                style={{ maxWidth: width / 2 }}
                onPressed={props.onDelete}
              >
                {t('deleteCredential')}
              </CustomButton>
            </ScrollView>
          </View>
          <View style={{ width }}>
            {props.hasActivatedActivityTab && (
              <ScrollView
                showsVerticalScrollIndicator={false}
                contentContainerStyle={[styles.page, hasNoActivity && styles.stretched]}
              >
                <TravelDocumentActivity
                  activities={activities}
                  isLoading={isLoadingActivities}
                  error={activitiesError}
                  credentialDisplay={travelDocument && getCredentialDisplay(travelDocument, locale)}
                  onActivityPress={props.onActivityPress}
                />
              </ScrollView>
            )}
          </View>
        </Animated.View>
      </View>
    </GestureDetector>
  );
});

const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden' },
  row: { flex: 1, flexDirection: 'row' },
  page: { padding: PAGE_MARGIN, paddingTop: 8 },
  stretched: { flexGrow: 1 },
  notice: { marginTop: 32, marginBottom: 16 },
});
