import type { AnimationItem } from 'lottie-web';
import { type CSSProperties, useEffect, useRef } from 'react';
import { View } from 'react-native';
import { hasDom } from '../simulator/browserStorage';
import type { AnimationPlayerComponent, AnimationSource } from './types';

const STAGE: CSSProperties = { position: 'absolute', inset: 0, display: 'flex' };

/** The light build draws plain SVG: it runs no expressions and fetches nothing. */
const loadWithPlayer = (source: AnimationSource) =>
  Promise.all([import('lottie-web/build/player/lottie_light'), source.load()]);

export const AnimationPlayer: AnimationPlayerComponent = ({ source, autoPlay, loop, ...props }) => {
  const stage = useRef<HTMLDivElement>(null);

  useEffect(() => {
    const container = stage.current;
    if (!hasDom || !container) return;
    let isWanted = true;
    let playing: AnimationItem | undefined;
    loadWithPlayer(source).then(
      ([player, file]) => {
        if (!isWanted) return;
        // The player writes into the data that it is given.
        const animationData = structuredClone(file.default);
        playing = player.default.loadAnimation({ container, animationData, autoplay: autoPlay, loop });
      },
      // An animation that cannot be fetched leaves its box empty.
      () => undefined,
    );
    return () => {
      isWanted = false;
      playing?.destroy();
    };
  }, [source, autoPlay, loop]);

  return (
    <View {...props}>
      <div ref={stage} aria-hidden="true" style={STAGE} />
    </View>
  );
};
