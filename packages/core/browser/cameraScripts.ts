// Page scripts are texts, not functions: the phone's engine does not keep a function's source.

/** Holds back the first click on each file input, so that the app can explain a missing camera permission. */
export const SCRIPT_TO_INJECT_CAMERA_PERMISSION_CHECK = `(function () {
  var ID_PREFIX = 'camera-permission-input-';
  var SEARCHES = ['.ant-upload-select-picture-card ', '.ant-upload ', '[class*="upload"] ', ''];

  function log(level, text) {
    console[level]('[Camera Permission] ' + text);
  }

  // By id, since the page may replace the element.
  function guard(id, isOnInput) {
    return function (event) {
      var input = document.getElementById(id);
      if (!input) return log('warn', 'The input is gone: ' + id);
      var marks = input.dataset;
      if (marks.cameraPermissionBypass) {
        delete marks.cameraPermissionBypass;
        if (isOnInput) delete marks.cameraPermissionPromptInProgress;
        return;
      }
      if (marks.cameraPermissionPromptShown || (!isOnInput && input.contains(event.target))) return;

      event.preventDefault();
      event.stopImmediatePropagation();
      if (!window.ReactNativeWebView) return;
      log('log', 'Asking the app about ' + id);
      marks.cameraPermissionPromptInProgress = 'true';
      window.ReactNativeWebView.postMessage(JSON.stringify({ action: 'REQUEST_CAMERA_PERMISSION', targetId: id }));
    };
  }

  function listenOnce(element, listener) {
    if (!element || element.dataset.cameraPermissionListenerAttached) return false;
    element.dataset.cameraPermissionListenerAttached = 'true';
    element.addEventListener('click', listener, true);
    return true;
  }

  function prepare(input, position) {
    if (input.id.indexOf(ID_PREFIX) !== 0) input.id = ID_PREFIX + Date.now() + '-' + position;
    if (!listenOnce(input, guard(input.id, true))) return;
    var parent = input.parentElement;
    var area = parent.closest('.ant-upload-select-picture-card') || parent.closest('[class*="upload"]');
    // An area with other fields does not belong to the input alone.
    if (area && area.querySelectorAll('input, select, textarea').length === 1) listenOnce(area, guard(input.id, false));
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
