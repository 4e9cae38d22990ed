/*
 * Plays the native document reader with alerts. scanMrz answers the key values of a chosen sample
 * passport, scanPassportWithNfc finds that passport again by its number and answers its chip, and
 * captureFace lets the user pick the verdict. All three go through ask, which settles one promise
 * per alert. The language and domain live in the closure, so each reader keeps its own.
 */
import { alerts } from '../alerts';
import { samplePassports } from './samplePassports';
import type { NativeDocumentReader, ReaderExit } from './types';

const LANGUAGES = { en: 'English', 'zh-Hant': '繁體中文', 'zh-Hans': '简体中文' };

/**
 * The `code` lets a caller tell a user who left from a reading that failed.
 */
const exit = (code: ReaderExit) => Object.assign(new Error('The user left the document reader'), { code });

/** Answers the chosen value as JSON, or fails with the chosen error. */
function ask(title: string, message: string, choices: [text: string, outcome: object][]) {
  return new Promise<string>((resolve, reject) => {
    // Errors are sorted out first, because as JSON they would lose their message. A list of
    // choices can thus mix answers and failures.
    const settle = (outcome: object) =>
      outcome instanceof Error ? reject(outcome) : resolve(JSON.stringify(outcome));
    const cancel = () => settle(exit('CANCELLED'));
    const buttons = choices.map(([text, outcome]) => ({ text, onPress: () => settle(outcome) }));
    alerts.show({
      title,
      message,
      buttons: [...buttons, { text: 'Cancel', style: 'cancel', onPress: cancel }],
      cancelable: true,
      onDismiss: cancel,
    });
  });
}

/** A reader of invented passports, in which alerts take the place of the camera and the chip. */
export function createStandIn({
  hasNfc,
  maxPassports,
}: {
  hasNfc(): boolean;
  /**
   * Undefined offers them all, since slice then runs to the end; 2 keeps the first two rows.
   */
  maxPassports?: number;
}): NativeDocumentReader {
  let language = 'en';
  let domain = 'the wallet';

  return {
    setupLanguage(locale) {
      // Matches by prefix: "zh-Hant-TW" gives "zh-Hant" and "en-GB" gives "en", while "zh-TW" and
      // "de" match nothing and fall back to "en".
      language = Object.keys(LANGUAGES).find((supported) => locale.startsWith(supported)) ?? 'en';
    },
    setDomain(name) {
      domain = name;
    },
    getCurrentLanguage: async () => language,
    getSupportedLanguages: async () => Object.keys(LANGUAGES),
    getSupportedLanguageNames: async () => Object.values(LANGUAGES),
    isNfcAvailable: async () => hasNfc(),
    scanMrz: () =>
      ask(
        'Document reader',
        `Choose a passport to scan for ${domain}.`,
        samplePassports()
          .slice(0, maxPassports)
          .map(({ label, claims }) => [
            label,
            {
              documentNumber: claims.passportNumberIdentifier,
              dateOfBirth: claims.birthDate,
              expiryDate: claims.expiryDate,
              issuerCode: claims.issuerCode,
            },
          ]),
      ),
    async scanPassportWithNfc(
      documentNumber,
      _birth,
      _expiry,
      _issuer,
      _fallback,
      _retries,
      showContinueCheckIn,
    ) {
      // The samples are built anew at each call, so the passport is found by its number and not by
      // object. An unknown number rejects before an alert opens.
      const chip = samplePassports().find(({ claims }) => claims.passportNumberIdentifier === documentNumber);
      if (!chip) throw new Error('These values do not unlock the chip');
      // The second choice depends on the last argument: either an exit with the code
      // CONTINUE_CHECK_IN, or a plain error without a code.
      return ask('Passport chip', 'Hold the passport against the phone.', [
        ['Read the chip', chip],
        showContinueCheckIn
          ? ['Continue check-in without it', exit('CONTINUE_CHECK_IN')]
          : ['Lose contact', new Error('The chip stopped answering')],
      ]);
    },
    captureFace: () =>
      ask('Live photo', 'Who looks into the camera?', [
        ['The holder', { isMatch: true }],
        ['Someone else', { isMatch: false }],
      ]),
  };
}
