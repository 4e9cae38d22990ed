/*
 * Shows the time left in a search as a ring with a caption below it. The seconds live in
 * useTagSearch: the ring gets them as currentTime and reports back through onTick and onComplete.
 */
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import type { TranslationKey } from '@tarvo/i18n/keys';
import { Typography } from '@tarvo/ui/atoms/Typography';
import { View } from 'react-native';
import { CircularTimer } from './CircularTimer';
import { sharedStyles } from './PairingPage';
import { type Countdown, SEARCH_SECONDS } from './useTagSearch';

/**
 * The countdown's key makes React mount a new timer after every reset, even when the seconds
 * happen to be the same as before.
 */
export function SearchProgress({ countdown, caption }: { countdown: Countdown; caption: TranslationKey }) {
  const { t } = useSprintfTranslation();
  return (
    <View style={sharedStyles.centred}>
      <CircularTimer
        key={countdown.key}
        totalDuration={SEARCH_SECONDS}
        currentTime={countdown.secondsLeft}
        size={55}
        updateTime={countdown.onTick}
        onComplete={countdown.onComplete}
      />
      <Typography variant="small1" style={sharedStyles.centredText}>
        {t(caption)}
      </Typography>
    </View>
  );
}
