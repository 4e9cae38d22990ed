/*
 * Turns a list of transport choices into a titled section whose options record the press and open
 * their destination.
 */
import { useLogTap } from '@tarvo/core/analytics/useLogTap';
import { useSprintfTranslation } from '@tarvo/core/language/useSprintfTranslation';
import { logUserAction } from '@tarvo/core/logging/crashLog';
import { useTypedNavigation } from '@tarvo/core/navigation/useTypedNavigation';
import { TitledSection } from '@tarvo/ui/molecules/TitledSection';
import { TransportOptionsList } from '../../components/TransportOptionsList';
import type { TransportChoice } from './transportChoices';

/** The source names the tab in the crash log. */
export function ChoicesSection({ choices, source }: { choices: TransportChoice[]; source: string }) {
  const { t } = useSprintfTranslation();
  const navigation = useTypedNavigation();
  const logTap = useLogTap();

  // The crash log entry is written before navigating, so it is there even if opening the screen
  // fails. The analytics tap is optional, and a choice without one is not reported there.
  function choose({ name, opens, tap }: TransportChoice) {
    logUserAction(`Pressed "${name}" option`, source);
    navigation.navigate('GeneralStack', opens);
    if (tap) logTap(tap);
  }

  // The handler is added after the spread, so it would win over an onPress in the choice itself.
  return (
    <TitledSection title={t('local_transport_which_transport_do_you_take')}>
      <TransportOptionsList
        transportOptions={choices.map((choice) => ({ ...choice, onPress: () => choose(choice) }))}
      />
    </TitledSection>
  );
}
