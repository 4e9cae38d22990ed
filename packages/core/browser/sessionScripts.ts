/** Reports the login cookies to the app once the site has set them. */
export const SCRIPT_TO_POST_MESSAGE_FETCH_COOKIES = `(function () {
  function readCookies() {
    var cookies = {};
    document.cookie.split(';').forEach(function (cookie) {
      // A token may itself hold "=".
      var parts = cookie.trim().split('=');
      cookies[parts[0]] = parts.slice(1).join('=');
    });
    return cookies;
  }

  if (!readCookies().tarvoaccesstoken) return;
  var timer = setInterval(function () {
    console.log('looping');
    var cookies = readCookies();
    if (!cookies.tarvoaccesstoken || !cookies.tarvosalesforceid) return;
    window.ReactNativeWebView.postMessage(JSON.stringify({
      tarvosalesforceid: cookies.tarvosalesforceid,
      tarvoaccesstoken: cookies.tarvoaccesstoken,
      tarvorefreshtoken: cookies.tarvorefreshtoken
    }));
    console.log('clearInterval');
    clearInterval(timer);
  }, 500);
})();`;

/**
 * Empties what the current page's origin keeps in the browser, so it has to run inside a page of
 * the site concerned. Each cookie that script can read is overwritten under its own name with an
 * expiry in the past: "a=b=c" is cut at the first "=" and gives the name "a". The checks on
 * `window.caches`, `applicationCache` and `navigator.serviceWorker` are needed because a browser
 * may lack them, and a page outside a secure context has no caches or workers. Caches and workers
 * are removed through promises that nobody awaits, so that work may still be running when the
 * script returns.
 */
export const SCRIPT_TO_REMOVE_ALL_WEB_VIEW_STORAGE = `(function () {
  localStorage.clear();
  sessionStorage.clear();
  document.cookie.split(';').forEach(function (cookie) {
    document.cookie = cookie.split('=')[0].trim() + '=; expires=Thu, 01 Jan 1970 00:00:00 UTC; path=/';
  });
  if (window.caches) {
    caches.keys().then(function (names) {
      names.forEach(function (name) { caches.delete(name); });
    });
  }
  if (window.applicationCache) window.applicationCache.abort();
  if (navigator.serviceWorker) {
    navigator.serviceWorker.getRegistrations().then(function (workers) {
      workers.forEach(function (worker) { worker.unregister(); });
    });
  }
})();`;

/** @public Keeps a page from being zoomed, when given to the browser as `injectJS`. */
export const SCRIPT_TO_DISABLE_ZOOM = `(function () {
  var meta = document.createElement('meta');
  meta.setAttribute('name', 'viewport');
  meta.setAttribute('content', 'width=device-width, initial-scale=1.0, maximum-scale=1.0, user-scalable=0');
  document.head.appendChild(meta);
})();`;
