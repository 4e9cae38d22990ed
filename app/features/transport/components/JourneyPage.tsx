/*
 * Lays out the detail page shared by coaches and ferries: a bar with back and share, then a card
 * and a white block of rows. The caller supplies the card, the rows and the text to share, while
 * the journey question decides what is visible. Without data there is no share button, and the
 * body shows a notice in place of the card. The back button and the swipe run the same function,
 * so both treat the list behind the page alike.
 */
import type { Question } from '@tarvo/core/http/question';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useCustomSwipeBack } from '@tarvo/core/navigation/useCustomSwipeBack';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { shareSheet } from '@tarvo/platform/share';
import { IconButton } from '@tarvo/ui/atoms/IconButton';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useBottomClearance } from '@tarvo/ui/hooks/useBottomClearance';
import { useCachedSafeAreaInsets } from '@tarvo/ui/hooks/useCachedSafeAreaInsets';
import { Answered } from '@tarvo/ui/molecules/Answered';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SAFE_HAIRLINE_WIDTH } from '@tarvo/ui/tokens/hairline';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import type { ReactElement, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { TransportTrackingBackground } from '../../schedules/components/TransportTrackingBackground';

interface JourneyPageProps {
  /** What is known of the coach or ferry. A link gives only its id, so the backend is asked for the rest. */
  journey: Question;
  /** The list that opens this page, and need not load its day again on the way back. */
  list: 'CoachListScreen' | 'FerryListScreen';
  /**
   * Rendered only once the journey has data, although the caller creates the element on each
   * render.
   */
  card: ReactElement;
  /** The rows of the white block under the card. */
  children: ReactNode;
  /** Gives what to share, if there is anything. */
  onShare(): { message: string; title: string } | undefined;
  testIDs: { BACK_BUTTON: string; SHARE_BUTTON?: string };
}

/** The page of one coach or ferry. */
export function JourneyPage({ journey, list, card, children, onShare, testIDs }: JourneyPageProps) {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  const { top } = useCachedSafeAreaInsets();
  const clearance = useBottomClearance();

  // Looks at the route just under the top one. With CoachListScreen there and list set to the same
  // name, it navigates to that list with refetchOnFocus false, which a plain goBack could not pass
  // along. With any other screen there, or none, as after opening from a link, it simply goes
  // back.
  function goBack() {
    if (navigation.getState().routes.at(-2)?.name !== list) return navigation.goBack();
    navigation.navigate('GeneralStack', { screen: list, params: { refetchOnFocus: false } });
  }
  // Without this a swipe would bypass goBack and its parameter.
  useCustomSwipeBack(goBack);

  // Asks for the content at the moment of the press, and does nothing if the caller has none. A
  // rejected share is logged and not shown to the user.
  function share() {
    const content = onShare();
    if (content) shareSheet.share(content).catch((error) => console.error('Error sharing:', error));
  }

  // The bar stands outside Answered, so the way back does not depend on the answer. Inside, the
  // notice is for a question that Answered lets through without data. The bottom padding adds a
  // fixed gap to the clearance, so the last row can scroll clear of the screen's edge.
  return (
    <TransportTrackingBackground>
      <View style={[styles.bar, { marginTop: top }]}>
        <IconButton
          source="icBack/icBack"
          size={40}
          tintColor={COLORS.white}
          aria-label={t('generic_back')}
          testID={testIDs.BACK_BUTTON}
          style={styles.target}
          onPress={goBack}
        />
        {journey.data ? (
          <IconButton
            source="Flight_Details/icShare/icShare"
            size={24}
            tintColor={COLORS.white}
            aria-label={t('control_share')}
            testID={testIDs.SHARE_BUTTON}
            style={styles.target}
            onPress={share}
          />
        ) : null}
      </View>
      <Answered by={[journey]} isOnDark>
        {journey.data ? (
          <ScrollView
            showsVerticalScrollIndicator={false}
            contentContainerStyle={[styles.content, { paddingBottom: clearance + SPACINGS.c20 }]}
          >
            {card}
            <View style={styles.block}>
              <View style={styles.rows}>{children}</View>
            </View>
          </ScrollView>
        ) : (
          <Typography role="alert" variant="body7" style={styles.unknown}>
            {t('transport_service_unknown')}
          </Typography>
        )}
      </Answered>
    </TransportTrackingBackground>
  );
}

/**
 * The target style gives both icons a 44 by 44 area, though one is drawn at 40 and the other at
 * 24. The block's hidden overflow matters to the rows: they are pulled up by one hairline, and the
 * clipping is what makes their first rule disappear.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 56,
    paddingHorizontal: SPACINGS.c06,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: COLORS.transparentWhite,
  },
  target: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  content: { paddingTop: SPACINGS.c15, paddingHorizontal: SPACINGS.c20 },
  block: { borderRadius: 10, overflow: 'hidden', backgroundColor: COLORS.white },
  unknown: {
    marginTop: SPACINGS.c40,
    paddingHorizontal: SPACINGS.c32,
    color: COLORS.white,
    textAlign: 'center',
  },
  // Hides the rule above the first row.
  rows: { marginTop: -SAFE_HAIRLINE_WIDTH, paddingHorizontal: SPACINGS.c08 },
});
