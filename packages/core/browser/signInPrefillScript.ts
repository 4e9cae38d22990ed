import { SUPPORTED_SSO_URLS } from '../auth/singleSignOn';

// With operators only: a foreign page can replace every function, but not its own host name.
const isSignInSite = SUPPORTED_SSO_URLS.map((host) => `location.hostname === ${JSON.stringify(host)}`).join(
  ' || ',
);

/** Fills in the member's address on the operator's own sign-in pages, and keeps it from any other. */
export const signInPrefillScript = (email: string) => `(function () {
  if (!(${isSignInSite})) return;
  var field = document.getElementById('email') || document.querySelector('input[name="username"]');
  if (field) field.value = ${JSON.stringify(email)};
  var next = document.getElementById('next') || document.querySelector('button[name="next"]');
  if (next) next.disabled = false;
  else console.error('未找到按钮');
})();
true;`;
