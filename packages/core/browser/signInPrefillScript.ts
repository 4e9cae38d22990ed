import { SUPPORTED_SSO_URLS } from '../auth/singleSignOn';

/** Fills in the member's address on the operator's own sign-in pages, and does nothing on any other host. */
export const signInPrefillScript = (email: string) => `(function () {
  if (${JSON.stringify(SUPPORTED_SSO_URLS)}.indexOf(location.hostname) < 0) return;
  var field = document.getElementById('email') || document.querySelector('input[name="username"]');
  if (field) field.value = ${JSON.stringify(email)};
  var next = document.getElementById('next') || document.querySelector('button[name="next"]');
  if (next) next.disabled = false;
  else console.error('未找到按钮');
})();
true;`;
