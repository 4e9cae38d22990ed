/*
 * Shows a car park's name as a heading with a map button beside it and, if given, an area text
 * after the button. The press is simply handed to the parent, which knows the place on the map.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { IconButton } from '@tarvo/ui/atoms/IconButton';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { SPACINGS } from '@tarvo/ui/tokens/spacings';
import { StyleSheet, View } from 'react-native';

interface CarParkNameWithMapProps {
  /**
   * Already translated, unlike areaText, which is a key. It also goes into the map button's
   * accessibility label.
   */
  carParkName: string;
  areaText?: TranslationKey;
  onMapButtonPress(): void;
  testID?: string;
}

export function CarParkNameWithMap({
  carParkName,
  areaText,
  onMapButtonPress,
  testID,
}: CarParkNameWithMapProps) {
  const { t } = useSprintfTranslation();
  return (
    <View style={styles.line}>
      <Typography role="heading" variant="header5" style={styles.name}>
        {carParkName}
      </Typography>
      <IconButton
        source="icLocationSquare/icLocationSquare"
        size={20}
        isActiveOpacityDisabled
        aria-label={t('transport_show_on_map', carParkName)}
        testID={testID}
        onPress={onMapButtonPress}
      />
      {areaText && <Typography variant="button5">{t(areaText)}</Typography>}
    </View>
  );
}

/**
 * Both the line and the name may shrink, so a long name gives way to the button next to it.
 */
const styles = StyleSheet.create({
  line: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: SPACINGS.c08 },
  name: { flexShrink: 1 },
});
