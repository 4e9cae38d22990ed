/*
 * Loads a Lottie file when its source is first shown or changes, and plays it in a box that is
 * there from the start.
 */
import LottieView, { type AnimationObject } from 'lottie-react-native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AnimationPlayerComponent } from './types';

export const AnimationPlayer: AnimationPlayerComponent = ({ source, autoPlay, loop, ...props }) => {
  const [animation, setAnimation] = useState<AnimationObject>();

  // The previous animation stays up until the new file has loaded; a failed load empties the box.
  useEffect(() => {
    // Keeps a slow load from overwriting the animation of a newer source.
    let isWanted = true;
    source.load().then(
      (file) => isWanted && setAnimation(file.default),
      () => isWanted && setAnimation(undefined),
    );
    return () => {
      isWanted = false;
    };
  }, [source]);

  return (
    <View {...props}>
      {animation && <LottieView source={animation} autoPlay={autoPlay} loop={loop} style={styles.fill} />}
    </View>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
