/*
 * Draws the header's information button, which opens a content page in the general stack. The
 * options supply its looks and what is reported about a press, while the page's ID comes as a prop
 * of its own. A press navigates first and reports afterwards.
 */
import type { ButtonName } from '@tarvo/core/analytics/buttons/buttonTable';
import type { EventParams } from '@tarvo/core/analytics/requests';
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { ImageKey } from '../../assets/images';
import { IconButton } from '../../atoms/IconButton';
import { SPACINGS } from '../../tokens/spacings';

export interface HeaderInfoOptions {
  infoButtonContentfulPageId?: string;
  infoButtonIcon?: ImageKey;
  infoButtonIconSize?: number;
  infoButtonIconStyle?: StyleProp<ViewStyle>;
  infoButtonTestID?: string;
  infoButtonFirebaseTrackingName?: ButtonName;
  infoButtonFirebaseTrackingParams?: EventParams;
}

interface HeaderInfoButtonProps {
  /**
   * Required here, though the same ID is optional among the options: `HeaderRightItem` draws this
   * button only once it has found a non-empty one.
   */
  pageId: string;
  options: HeaderInfoOptions;
  tintColor: string;
}

/**
 * An icon or size left out falls back to the information icon at 30, and a style from the options
 * can override the button's right margin.
 */
export function HeaderInfoButton({ pageId, options, tintColor }: HeaderInfoButtonProps) {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  const logTap = useLogTap();

  function openPage() {
    navigation.navigate('GeneralStack', { screen: 'ContentfulPageScreen', params: { pageId } });

    const { infoButtonFirebaseTrackingName: buttonName, infoButtonFirebaseTrackingParams: eventParams } =
      options;
    // Tracking is opt-in by name: parameters without a button name report nothing.
    if (buttonName) logTap(buttonName, eventParams);
  }

  return (
    <IconButton
      aria-label={t('generic_more_info')}
      source={options.infoButtonIcon ?? 'icInfo/icInfo'}
      size={options.infoButtonIconSize ?? 30}
      tintColor={tintColor}
      style={[styles.button, options.infoButtonIconStyle]}
      testID={options.infoButtonTestID}
      onPress={openPage}
    />
  );
}

const styles = StyleSheet.create({ button: { marginRight: SPACINGS.c10 } });
