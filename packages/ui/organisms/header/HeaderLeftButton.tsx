/*
 * Draws the button at the left of a header. The type gives a default image, size and style, single
 * options replace these, and a press goes back unless the options bring a handler.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { StyleProp, ViewStyle } from 'react-native';
import type { ImageKey } from '../../assets/images';
import { IconButton } from '../../atoms/IconButton';
import { SPACINGS } from '../../tokens/spacings';

type HeaderLeftButtonType = 'back' | 'close' | 'none';

export interface HeaderLeftOptions {
  headerLeftButtonType?: HeaderLeftButtonType;
  /** Replaces the type's image, and gives even "none" a button. */
  headerLeftButtonIcon?: ImageKey;
  headerLeftButtonIconSize?: number;
  headerLeftButtonIconStyle?: StyleProp<ViewStyle>;
  headerLeftButtonTestID?: string;
  /** Replaces going back. */
  onHeaderLeftButtonPress?: () => void;
}

/**
 * "none" has a size although it has no image, for the case that the options supply one.
 */
const TYPES: Record<HeaderLeftButtonType, { icon?: ImageKey; size: number; style?: ViewStyle }> = {
  back: { icon: 'icBack/icBack', size: 40 },
  close: { icon: 'closeBlue/closeBlue', size: 20, style: { marginLeft: SPACINGS.c08 } },
  none: { size: 40 },
};

interface HeaderLeftButtonProps {
  options: HeaderLeftOptions;
  tintColor: string;
  goBack: () => void;
}

export function HeaderLeftButton({ options, tintColor, goBack }: HeaderLeftButtonProps) {
  const { t } = useSprintfTranslation();
  // A missing type, and an empty one too, means "back".
  const type = TYPES[options.headerLeftButtonType || 'back'];
  const icon = options.headerLeftButtonIcon ?? type.icon;
  // It is called without arguments below, so a handler never receives the press event.
  const onPress = options.onHeaderLeftButtonPress ?? goBack;
  // Reached by "none" without an image of its own; the other types always have one.
  if (!icon) return null;

  // The label follows the image's name, not the type: "closeBlue/closeBlue" is read as closing,
  // and a name without "close" as going back.
  return (
    <IconButton
      aria-label={t(/close/i.test(icon) ? 'close_button' : 'generic_back')}
      source={icon}
      size={options.headerLeftButtonIconSize ?? type.size}
      tintColor={tintColor}
      style={[type.style, options.headerLeftButtonIconStyle]}
      testID={options.headerLeftButtonTestID}
      onPress={() => onPress()}
    />
  );
}
