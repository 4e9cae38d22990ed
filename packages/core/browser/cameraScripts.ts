// Page scripts are texts, not functions: the phone's engine does not keep a function's source.

/** Holds back the first click on each file input, so that the app can explain a missing camera permission. */
export const SCRIPT_TO_INJECT_CAMERA_PERMISSION_CHECK = `(function () {
  var ID_PREFIX = 'camera-permission-input-';
  var SEARCHES = ['.ant-upload-select-picture-card ', '.ant-upload ', '[class*="upload"] ', ''];

  function log(level, text) {
    console[level]('[Camera Permission] ' + text);
  }

  // Only clicks on the input itself, which labels and upload areas pass on to it: what lies around it is the page's.
  function guard(event) {
    var marks = event.currentTarget.dataset;
    if (marks.cameraPermissionBypass) {
      delete marks.cameraPermissionBypass;
      delete marks.cameraPermissionPromptInProgress;
      return;
    }
    if (marks.cameraPermissionPromptShown) return;

    event.preventDefault();
    event.stopImmediatePropagation();
    if (!window.ReactNativeWebView) return;
    var id = event.currentTarget.id;
    log('log', 'Asking the app about ' + id);
    marks.cameraPermissionPromptInProgress = 'true';
    window.ReactNativeWebView.postMessage(JSON.stringify({ action: 'REQUEST_CAMERA_PERMISSION', targetId: id }));
  }

  function prepare(input, position) {
    if (input.id.indexOf(ID_PREFIX) !== 0) input.id = ID_PREFIX + Date.now() + '-' + position;
    if (input.dataset.cameraPermissionListenerAttached) return;
    input.dataset.cameraPermissionListenerAttached = 'true';
    input.addEventListener('click', guard, true);
    log('log', 'Prepared ' + input.id);
  }

  function pass() {
    var found = SEARCHES.some(function (within) {
      var inputs = document.querySelectorAll(within + 'input[type="file"]');
      inputs.forEach(prepare);
      return inputs.length > 0;
    });
    if (!found) log('warn', 'No file input found');
    return found;
  }

  if (document.readyState === 'loading') document.addEventListener('DOMContentLoaded', pass);
  else pass();
  setTimeout(function () {
    if (!pass()) setTimeout(pass, 1000);
  }, 500);
  setTimeout(pass, 2000);
})();`;

/** Clicks a prepared input past its guards, which opens the phone's chooser. */
export const getScriptToTriggerCameraInput = (inputId: string) => `(function () {
  var input = document.getElementById(${JSON.stringify(inputId)});
  if (!input) return console.error('[Camera Permission] The input is gone');
  input.dataset.cameraPermissionPromptShown = 'true';
  input.dataset.cameraPermissionBypass = 'true';
  delete input.dataset.cameraPermissionPromptInProgress;
  input.click();
})();`;
