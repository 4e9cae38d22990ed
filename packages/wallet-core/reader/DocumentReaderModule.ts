/*
 * Wraps the native document reader in one shared object. Its asynchronous operations run through
 * call, which finds the native module on first use, runs the operation, logs a summary and logs
 * any error before passing it on. setupLanguage and setDomain bypass that path, because they are
 * synchronous and may come before initialization. The language getters wrap errors in a message of
 * their own, the scans and the face capture let them through, and the NFC check turns them into
 * false.
 */
import { documentReader } from '@tarvo/platform/documentReader';
import type { NativeDocumentReader } from '@tarvo/platform/documentReader/types';
import { AppLogger } from '../AppLogger';
import { DocumentReaderModuleError } from './DocumentReaderModuleError';

const MODULE_NAME = 'WalletCoreDocumentReader';

type Text = string | null;

/**
 * An empty string counts as missing, just as it does in the argument checks below.
 */
const presence = (value: unknown) => (value ? 'provided' : 'missing');
const withCount = (list: string[]) => ({ count: list.length, list });
/**
 * The result is what was read from the document or the face capture, so the log gets its length
 * and not its text.
 */
const lengthOf = (result: string) => ({ resultLength: result.length });

/**
 * Made to be handed to catch: it replaces the error's message with one for the operation and keeps
 * the original as the cause.
 */
const failWith = (message: string) => (error: unknown) => {
  throw new DocumentReaderModuleError(message, error);
};

/** Checks arguments, fills in defaults and logs each step, but never a personal value. */
class DocumentReaderModuleImpl {
  private static instance: DocumentReaderModuleImpl | null = null;
  private nativeModule: NativeDocumentReader | null = null;
  /**
   * Set only once a module is found, so a failed initialization is tried afresh by the next call.
   */
  private isInitialized = false;

  private constructor() {
    // This runs as soon as the file is imported, because the export at the end creates the
    // instance.
    AppLogger.setTag('DocumentReaderModule');
  }

  static getInstance() {
    DocumentReaderModuleImpl.instance ??= new DocumentReaderModuleImpl();
    return DocumentReaderModuleImpl.instance;
  }

  async initialize() {
    // Makes repeated calls cheap, which matters because ensureNativeModule calls this before each
    // operation.
    if (this.isInitialized) return;
    try {
      const found = documentReader.nativeModule();
      // Logged before the check, so that a missing module still leaves a trace of what was found.
      AppLogger.debug('Initializing DocumentReaderModule', {
        exists: Boolean(found),
        type: typeof found,
        properties: found ? Object.keys(found) : 'N/A',
      });
      if (!found) {
        AppLogger.error('document-reader:native-module-unavailable');
        throw new DocumentReaderModuleError(
          `${MODULE_NAME} native module is not available. Please ensure the native module is properly linked and the app is rebuilt. Module name: ${MODULE_NAME}`,
        );
      }
      this.nativeModule = found;
      this.isInitialized = true;
      AppLogger.info('DocumentReaderModule initialized successfully', { moduleName: MODULE_NAME });
    } catch (error) {
      // This also catches the error thrown just above, so a missing module leaves two error
      // entries: its own and this one.
      AppLogger.error('document-reader:initialization-failed', error);
      throw error;
    }
  }

  async ensureNativeModule() {
    await this.initialize();
    // After initialize has returned, the field is set. The check narrows its type from nullable
    // for the callers.
    if (this.nativeModule) return this.nativeModule;
    AppLogger.error('document-reader:native-module-not-initialized');
    throw new DocumentReaderModuleError(
      'Native module is not initialized. Please check the module configuration.',
    );
  }

  setupLanguage(locale: string) {
    AppLogger.info('Setting up SDK language', { locale });
    // Before initialization the field is still null, so the module is asked for directly, without
    // storing it. If there is none, the call does nothing and the caller is not told.
    (this.nativeModule ?? documentReader.nativeModule())?.setupLanguage(locale);
  }

  setDomain(domain: string) {
    AppLogger.info('Setting domain', { domain });
    (this.nativeModule ?? documentReader.nativeModule())?.setDomain(domain);
  }

  getCurrentLanguage() {
    AppLogger.info('Getting current language');
    // call logs the original error first, and only then does failWith wrap it, so the log shows
    // the cause and the caller the general message.
    return this.call(
      'get-current-language',
      (reader) => reader.getCurrentLanguage(),
      (language) => AppLogger.info('Current language retrieved', { language }),
    ).catch(failWith('Failed to get current language'));
  }

  getSupportedLanguages() {
    AppLogger.info('Getting supported languages');
    return this.call(
      'get-supported-languages',
      (reader) => reader.getSupportedLanguages(),
      (list) => AppLogger.info('Supported languages retrieved', withCount(list)),
    ).catch(failWith('Failed to get supported languages'));
  }

  getSupportedLanguageNames() {
    AppLogger.info('Getting supported language names');
    return this.call(
      'get-language-names',
      (reader) => reader.getSupportedLanguageNames(),
      (list) => AppLogger.info('Supported language names retrieved', withCount(list)),
    ).catch(failWith('Failed to get supported language names'));
  }

  /**
   * The options object itself is required, though it may be empty. An error reaches the caller
   * unwrapped, unlike in the language getters.
   */
  scanMrz({ privacyPolicyURL = '' }: { privacyPolicyURL?: string }) {
    AppLogger.info('Starting MRZ scan', { privacyPolicyURL });
    return this.call(
      'mrz-scan',
      (reader) => reader.scanMrz(privacyPolicyURL),
      (result) => AppLogger.info('MRZ scan completed', lengthOf(result)),
    );
  }

  async scanPassportWithNfc(
    documentNumber: string,
    dateOfBirth: string,
    expiryDate: string,
    issuerCode: string,
    showFallbackDialog?: boolean | null,
    maxNfcRetries?: number | null,
    showContinueCheckIn?: boolean | null,
  ) {
    // The ?? operator replaces only null and undefined, so false and 0 survive: maxNfcRetries of 0
    // stays 0, while null becomes 2.
    const options = [showFallbackDialog ?? false, maxNfcRetries ?? 2, showContinueCheckIn ?? true] as const;
    AppLogger.info('Starting NFC scan', {
      documentNumber: presence(documentNumber),
      dateOfBirth: presence(dateOfBirth),
      expiryDate: presence(expiryDate),
      options,
    });
    // Checked before the native module is looked for, so an empty argument gives this error even
    // where there is no reader. As the method is async, the caller sees a rejected promise.
    if (!(documentNumber && dateOfBirth && expiryDate && issuerCode)) {
      AppLogger.error('NFC scan parameter validation failed');
      throw this.logged('nfc-scan', new Error('Missing required parameters for NFC scan'));
    }
    return this.call(
      'nfc-scan',
      (reader) => reader.scanPassportWithNfc(documentNumber, dateOfBirth, expiryDate, issuerCode, ...options),
      (result) => AppLogger.info('NFC scan completed', lengthOf(result)),
    );
  }

  async captureFace(
    mode: string,
    chipPhoto: Text = '',
    idvOffer: Text = '',
    isOldHomeRegionPassport: boolean | null = false,
    familyName: Text = '',
    givenName: Text = '',
    dateOfBirth: Text = '',
    sex: Text = '',
  ) {
    // The photo is logged by length and the holder's details only as provided or missing.
    AppLogger.info('Starting face capture', {
      mode,
      chipPhotoLength: chipPhoto?.length ?? 0,
      idvOffer: presence(idvOffer),
      familyName: presence(familyName),
      givenName: presence(givenName),
      dateOfBirth: presence(dateOfBirth),
      sex: presence(sex),
      isOldHomeRegionPassport,
    });
    // Verifying needs something to compare the face with, and either source will do: an offer
    // without a photo passes, while 'verify' alone is rejected. Other modes are not checked here.
    if (mode === 'verify' && !chipPhoto && !idvOffer) {
      AppLogger.error('Face capture parameter validation failed');
      throw this.logged(
        'face-capture',
        new Error('Chip photo is required for face verification mode when idvOffer is not provided'),
      );
    }
    // These four are spread as the last arguments of the native call, so their order has to match
    // its signature.
    const holder = [familyName, givenName, dateOfBirth, sex] as const;
    return this.call(
      'face-capture',
      (reader) => reader.captureFace(mode, chipPhoto, idvOffer, isOldHomeRegionPassport, ...holder),
      (result) => AppLogger.info('Face capture completed', lengthOf(result)),
    );
  }

  /**
   * Resolves to false on any failure, a missing module included, so callers need no error
   * handling. The error has been logged by then.
   */
  isNfcAvailable() {
    AppLogger.debug('Checking NFC availability');
    return this.call(
      'nfc-availability-check',
      (reader) => reader.isNfcAvailable(),
      (isAvailable) => AppLogger.debug('NFC availability check completed', { isAvailable }),
    ).catch(() => false);
  }

  /**
   * A failure in finding the module, in the operation or in logResult takes the same way out: it
   * is logged under the operation's name and thrown again as the same error object.
   */
  private async call<Result>(
    operation: string,
    run: (reader: NativeDocumentReader) => Promise<Result>,
    logResult: (result: Result) => void,
  ) {
    try {
      const result = await run(await this.ensureNativeModule());
      logResult(result);
      return result;
    } catch (error) {
      throw this.logged(operation, error);
    }
  }

  /**
   * Returns the error instead of throwing it, so that callers write throw themselves and the
   * compiler sees that the path ends there.
   */
  private logged(operation: string, error: unknown) {
    AppLogger.error(`document-reader:${operation}-failed`, error);
    return error;
  }
}

export const DocumentReaderModule = DocumentReaderModuleImpl.getInstance();
