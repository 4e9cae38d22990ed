/*
 * Shows that a tag is being paired: an animation that unfolds in height, with the tag's id below
 * it.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { Animation } from '@tarvo/ui/atoms/Animation';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { PairingPage, sharedStyles } from './PairingPage';
import { useEntrance } from './useEntrance';

const ANIMATION_SIZE = 200;

export function ConnectingView({ tagId }: { tagId: string }) {
  const { t } = useSprintfTranslation();
  const entrance = useEntrance(150);
  // The height follows the entrance, so 0.5 gives 100 of 200, and the text below moves down with
  // it. The animation itself keeps its full size; hidden overflow cuts off what doesn't fit yet.
  const growing = useAnimatedStyle(() => ({ height: entrance.get() * ANIMATION_SIZE, overflow: 'hidden' }));

  return (
    <PairingPage>
      <Animated.View style={[sharedStyles.centred, growing]}>
        <Animation name="lgp_searching" size={ANIMATION_SIZE} />
      </Animated.View>
      <View style={sharedStyles.centred}>
        <Typography role="alert" variant="header5">
          {t('luggo_pro_bluetooth_pairing_now')}
        </Typography>
        <Typography variant="button2">{t('luggo_pro_bluetooth_search_result_tag_id', tagId)}</Typography>
      </View>
    </PairingPage>
  );
}
