/*
 * Draws one link as a row, with an icon on either side depending on its kind. The kind is settled
 * first, as it selects both the icons and the way the title is drawn. A press hands the whole link
 * to the quick link hook, unless the row is one without action, which is disabled.
 */
import type { ContentfulLink } from '@tarvo/api/records';
import { lookUp } from '@tarvo/core/analytics/lookUp';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { StyleSheet, View } from 'react-native';
import type { ImageKey } from '../../assets/images';
import { Picture } from '../../atoms/Picture';
import { Touchable } from '../../atoms/Touchable';
import { Typography } from '../../atoms/Typography';
import { useContentfulQuickLinkItem } from '../../hooks/useContentfulQuickLinkItem';
import { OpeningHoursText } from '../../molecules/OpeningHoursText';
import { COLORS } from '../../tokens/colors';
import { SAFE_HAIRLINE_WIDTH } from '../../tokens/hairline';
import { SPACINGS } from '../../tokens/spacings';

const FORWARDS = 'icForwards/icForwards';
const NON_ACTIONABLE = 'nonActionableLink';
/**
 * Serves as a key of `ICONS` and as the kind whose title is drawn as opening hours.
 */
const OPENING_HOURS = 'Opening Hours';

/** By `contentType`, or by `linkType` for a row without action. */
const ICONS: Record<string, { left?: ImageKey; right?: ImageKey }> = {
  'external-link': { left: 'icWebsite/icWebsite', right: FORWARDS },
  'map-link': { left: 'icAddress/icAddress', right: 'icMap/icMap' },
  'phone-link': { left: 'icTelephone30/icTelephone30', right: 'icCallOutBlue/icCallOutBlue' },
  'email-link': { left: 'icInboxBlack/icInboxBlack', right: FORWARDS },
  termsAndConditionsLink: { right: FORWARDS },
  'internal-link': { right: FORWARDS },
  Fax: { left: 'icFaxBlack/icFaxBlack' },
  [OPENING_HOURS]: { left: 'icTime30/icTime30' },
};

export function QuickLinkSectionItem(link: ContentfulLink) {
  const { contentType, linkType, title = '', subtitle } = link;
  const { t } = useSprintfTranslation();
  const { onPress } = useContentfulQuickLinkItem();
  // Rows without action share one `contentType`, so their `linkType` tells them apart. With
  // 'nonActionableLink' and 'Fax' the look is 'Fax', which has a left icon only; a 'phone-link' is
  // looked up as it is.
  const look = contentType === NON_ACTIONABLE ? linkType : contentType;
  // A kind that is not in the table gets no icons but still shows its texts.
  const { left, right } = lookUp(ICONS, look) ?? {};

  // `disabled` tests for a part of `contentType`, whereas the look above needs the exact value.
  // The title doubles as the test id. A null subtitle becomes undefined for the hint. For opening
  // hours the title holds the hours themselves, so it goes to OpeningHoursText instead of being
  // shown as plain text.
  return (
    <Touchable
      testID={title}
      aria-label={t('content_page_link_to', title)}
      accessibilityHint={subtitle ?? undefined}
      disabled={contentType?.includes(NON_ACTIONABLE)}
      style={styles.row}
      onPress={() => onPress(link)}
    >
      {left && <Picture name={left} size={30} style={styles.left} />}
      <View style={styles.texts}>
        {look === OPENING_HOURS ? (
          <OpeningHoursText openingHoursString={title} />
        ) : (
          <Typography variant="body4">{title}</Typography>
        )}
        {Boolean(subtitle) && <Typography variant="small3">{subtitle}</Typography>}
      </View>
      {right && <Picture name={right} size={30} tint={COLORS.couponBlue} style={styles.right} />}
    </Touchable>
  );
}

/**
 * The negative outer margins move the icons out past the row's edges by `SPACINGS.c10`. The line
 * is drawn at the top of a row, so the first has one and the last has none below it.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: SPACINGS.c48,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: SPACINGS.c08,
    borderTopWidth: SAFE_HAIRLINE_WIDTH,
    borderTopColor: COLORS.separatorGray,
  },
  left: { marginStart: -SPACINGS.c10, marginEnd: SPACINGS.c10 },
  texts: { flex: 1, gap: SPACINGS.c05, marginEnd: SPACINGS.c20 },
  right: { marginEnd: -SPACINGS.c10 },
});
