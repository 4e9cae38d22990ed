import { type ConfigPlugin, withMainActivity } from 'expo/config-plugins';
import { replaceOnce } from './replaceOnce';

const ANCHOR = 'super.onCreate(null)\n  }';

const INTENT = 'android.content.Intent';

/**
 * Android hands an app that it has ended the link or shortcut of its first start again, whenever the app is reopened. A
 * link that reopens it comes after that, before any script runs, and would be lost.
 */
const withFreshIntent: ConfigPlugin = (config) =>
  withMainActivity(config, (mod) => {
    mod.modResults.contents = replaceOnce(
      mod.modResults.contents,
      ANCHOR,
      `if (savedInstanceState != null || intent.flags and ${INTENT}.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0) {
      intent = ${INTENT}(${INTENT}.ACTION_MAIN)
    }
    ${ANCHOR}

  override fun onNewIntent(intent: ${INTENT}) {
    setIntent(intent)
    super.onNewIntent(intent)
  }`,
    );
    return mod;
  });

export default withFreshIntent;
