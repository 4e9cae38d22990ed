/*
 * Shows that the registration succeeded and asks whether to track a flight with the tag now or
 * later. Both answers are handed to the caller. The disclaimer ends in a support link whose
 * address comes from a content page, so the rest of the screen does not wait for it.
 */
import { PAGE_IDS } from '@tarvo/core/domains/content/ids/pages';
import { useMetaContentfulPageQuery } from '@tarvo/core/domains/content/queries/pages';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { LinkText } from '@tarvo/ui/atoms/LinkText';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { PillButton } from '@tarvo/ui/atoms/PillButton';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { useInAppBrowser } from '@tarvo/ui/organisms/InAppBrowserModal/useInAppBrowser';
import { ActionPage } from '@tarvo/ui/templates/ActionPage';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';

/**
 * Walks from the page to a section to a link by their exact titles, so renaming either in the
 * content breaks the lookup. A step that finds nothing makes the result undefined, as does a page
 * that has not loaded yet.
 */
function useProductSupportUrl() {
  const [page] = useMetaContentfulPageQuery(PAGE_IDS.LUGGO_REGISTRATION);
  const section = page?.sections?.find(({ title }) => title === 'Vairo Rewards Member');
  return section?.links?.find(({ title }) => title === 'Product Support')?.url;
}

export function TrackFlight({ onAccept, onCancel }: { onAccept(): void; onCancel(): void }) {
  const { t } = useSprintfTranslation();
  const openInAppBrowser = useInAppBrowser();
  // May be undefined. The link text is shown regardless, and pressing it then does nothing.
  const url = useProductSupportUrl();

  // The disclaimer has a slot for the link text, which is filled with nothing here because the
  // link has to be a pressable element of its own. Trimming and then adding one space leaves a
  // single gap before it, whatever spacing the translation has.
  return (
    <ActionPage
      contentContainerStyle={styles.page}
      foot={
        <View style={styles.buttons}>
          <PillButton variant="primaryBlue" isCompact={false} onPress={onAccept}>
            {t('luggo_pro_tellyourflight_track_button')}
          </PillButton>
          <PillButton variant="secondaryBlue" isCompact={false} onPress={onCancel} style={styles.later}>
            {t('luggo_pro_tellyourflight_cancel_button')}
          </PillButton>
        </View>
      }
    >
      <Picture name="LuggoPro/ic_register_successful/ic_register_successful" size={180} />
      <Typography role="heading" variant="header3" style={styles.text}>
        {t('luggo_pro_tellyourflight_title')}
      </Typography>
      <View style={styles.columns}>
        <Typography style={styles.cities}>{t('luggo_pro_tellyourflight_body_left')}</Typography>
        <Typography style={styles.cities}>{t('luggo_pro_tellyourflight_body_right')}</Typography>
      </View>
      <Typography variant="small3Italic" style={styles.text}>
        {`${t('luggo_pro_tellyourflight_disclaimer', '').trim()} `}
        <LinkText
          variant="small3Italic"
          style={styles.link}
          onPress={() => url && openInAppBrowser({ url, preserveCache: false })}
        >
          {t('luggo_pro_tellyourflight_disclaimer_url')}
        </LinkText>
      </Typography>
    </ActionPage>
  );
}

/**
 * The two columns share a line height of 26, so their lines stay level with each other: the third
 * line starts 52 down in both.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: SPACINGS.c20 },
  text: { textAlign: 'center' },
  columns: { flexDirection: 'row', gap: SPACINGS.c48 },
  cities: { lineHeight: 26 },
  link: { color: COLORS.darkBlue, textDecorationLine: 'underline' },
  buttons: { gap: SPACINGS.c12 },
  later: { backgroundColor: COLORS.white },
});
