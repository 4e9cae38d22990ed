/*
 * Draws the row at the top of the confirmation screen that shows from whom the document comes and
 * where it goes. The airline's name and logo are looked up in the flight metadata by the code the
 * offer gave. Neither has to be found, as the name gives way to the code and the image is rendered
 * even without an address.
 */
import { useFlightMetaUtil } from '@tarvo/core/domains/flights/useFlightMetaUtil';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { modifyContentfulImageURL, normalizeImageURL } from '@tarvo/core/text/urls';
import { ImageWithFallback } from '@tarvo/ui/atoms/ImageWithFallback';
import { Picture } from '@tarvo/ui/atoms/Picture';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { COLORS } from '@tarvo/ui/tokens/colors';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';

const LOGO_SIZE = 60;
const ARROW_SIZE = 32;

/** The airline's logo, an arrow and the app's icon. An unknown airline goes by its code. */
export function HandOver({ iata, icao }: { iata?: string; icao?: string }) {
  const { t } = useSprintfTranslation();
  // The label tries the name, then iata, then icao, so an airline given only as icao YYY and not
  // found is shown as YYY.
  const airline = useFlightMetaUtil().getAirline(iata, icao);
  const logo = airline?.squareLogo;
  // A null height is passed as undefined, that is, as not given.
  const uri =
    logo?.url && modifyContentfulImageURL(normalizeImageURL(logo.url), { height: logo.height ?? undefined });

  return (
    <View style={styles.row}>
      <View style={styles.party}>
        <ImageWithFallback source={{ uri }} size={LOGO_SIZE} style={[styles.logo, styles.bordered]} />
        <Typography variant="digitalWalletTermsAndConditionAppName" style={styles.name}>
          {airline?.name ?? iata ?? icao}
        </Typography>
      </View>
      <Picture name="tncArrow/tncArrow" size={ARROW_SIZE} style={styles.arrow} />
      <View style={styles.party}>
        <Picture name="AppIcon/High_Res_icon" size={LOGO_SIZE} style={styles.logo} />
        <Typography variant="digitalWalletTermsAndConditionAppName" style={styles.name}>
          {t('app_name')}
        </Typography>
      </View>
    </View>
  );
}

/**
 * The arrow's top margin is (60 - 32) / 2 = 14, which levels its middle with that of the logos and
 * not of the whole column, which also holds the names.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: SPACINGS.c08 },
  party: { width: 90, alignItems: 'center', gap: SPACINGS.c06 },
  logo: { borderRadius: 14, overflow: 'hidden' },
  bordered: { borderWidth: 1, borderColor: COLORS.lightGray },
  arrow: { marginTop: (LOGO_SIZE - ARROW_SIZE) / 2 },
  name: { textAlign: 'center' },
});
