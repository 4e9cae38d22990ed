/*
 * Lays out the linking views above a fixed foot, whose button takes its state and press handler
 * from the caller.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { PillButtonProps } from '@tarvo/ui/atoms/PillButton';
import { PillButton } from '@tarvo/ui/atoms/PillButton';
import { PageWithFoot } from '@tarvo/ui/templates/PageWithFoot';
import { TEST_IDS } from '@tarvo/ui/testIds';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

/** A page that does not scroll, since the lists in it do. It ends in the Done button. */
export function LinkingPage({
  children,
  ...done
}: PropsWithChildren<Pick<PillButtonProps, 'disabled' | 'isLoading' | 'onPress'>>) {
  const { t } = useSprintfTranslation();
  // The rest props hold only what the button needs, as children is taken out first. The look and
  // the test id are set here and are not open to the caller.
  return (
    <PageWithFoot
      foot={
        <PillButton
          {...done}
          variant="primaryBlue"
          isCompact={false}
          testID={TEST_IDS.LuggoTrackMyBaggagePage.luggoTrackBaggageScreen.TRACK_BAGGAGE_BUTTON}
        >
          {t('luggo_link_flight_search_flight_select_tag_submit')}
        </PillButton>
      }
    >
      {(room) => <View style={[styles.page, room]}>{children}</View>}
    </PageWithFoot>
  );
}

/**
 * Filling the height gives the lists a bounded space to scroll in. The style from PageWithFoot
 * comes later in the array and wins where both set the same property.
 */
const styles = StyleSheet.create({
  page: { flex: 1, padding: SPACINGS.c20, gap: SPACINGS.c16, backgroundColor: COLORS.white },
});
