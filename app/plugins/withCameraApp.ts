import { type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

/** Android hides its camera from an app that does not name it, and a web page's button for a photo would do nothing. */
const withCameraApp: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    const action = [{ $: { 'android:name': 'android.media.action.IMAGE_CAPTURE' } }];
    mod.modResults.manifest.queries.push({ intent: [{ action }] });
    return mod;
  });

export default withCameraApp;
