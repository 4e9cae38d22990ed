/*
 * Shows the animation and the countdown while no tag has been found yet, under the default heading
 * of PairingPage. The countdown is passed straight on to SearchProgress.
 */
import { Animation } from '@tarvo/ui/atoms/Animation';
import { View } from 'react-native';
import { PairingPage, sharedStyles } from './PairingPage';
import { SearchProgress } from './SearchProgress';
import type { Countdown } from './useTagSearch';

export function SearchingView({ countdown }: { countdown: Countdown }) {
  return (
    <PairingPage>
      <View style={sharedStyles.centred}>
        <Animation name="lgp_searching" size={200} />
      </View>
      <SearchProgress countdown={countdown} caption="luggo_pro_bluetooth_search_spinner_searching" />
    </PairingPage>
  );
}
