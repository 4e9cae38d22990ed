// Before the app's own modules, some of which look for their native half as they load.
// The stand-ins behind the later fakes already ask which phone it is, and what it permits.
import './scriptEngine';
import './services';
import './libraries/reactNative';
import './libraries/deviceInfo';
import './libraries/permissions';
import './libraries/bluetooth';
import './libraries/camera';
import './libraries/dateTimePicker';
import './libraries/deepLinks';
import './libraries/firebase';
import './libraries/indoorMap';
import './libraries/keyboardController';
import './libraries/keychain';
import './libraries/localAuthentication';
import './libraries/network';
import './libraries/notifications';
import './libraries/others';
import './libraries/phoneWallet';
import './libraries/quickActions';
import './libraries/storage';
import './libraries/webView';
import '../../app/shell/prepareRuntime';
