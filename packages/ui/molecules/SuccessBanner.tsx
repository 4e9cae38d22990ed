import { isIOS } from '@tarvo/core/device/platform';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { Typography } from '../atoms/Typography';
import { useTimedSlide } from '../hooks/useTimedSlide';
import { COLORS } from '../tokens/colors';
import { SPACINGS } from '../tokens/spacings';

interface SuccessBannerProps {
  message: string;
  onHide(): void;
  /** How far below its place the banner starts and ends. */
  animatedValue?: number;
  /** Its distance from the bottom of the screen. */
  bottomStyle?: number;
}

/** Comes up over the bottom of the screen and leaves by itself. A new message starts it afresh. */
export function SuccessBanner(props: SuccessBannerProps) {
  return <Band key={props.message} {...props} />;
}

function Band({ message, onHide, animatedValue = 150, bottomStyle }: SuccessBannerProps) {
  const slide = useTimedSlide({ fromOffset: animatedValue, slideMs: 300, holdMs: 2000, onGone: onHide });
  return (
    <Animated.View style={[styles.band, { bottom: bottomStyle ?? (isIOS() ? 30 : 50) }, slide]}>
      <Typography role="alert" variant="small2">
        {message}
      </Typography>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: 70,
    justifyContent: 'center',
    paddingHorizontal: SPACINGS.c20,
    backgroundColor: COLORS.darkBlue,
    pointerEvents: 'none',
  },
});
