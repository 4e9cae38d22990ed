/*
 * Drives the shared reader against the simulated native module. The order of the tests matters:
 * the reader is a singleton that stays initialized, so the case without a module has to come
 * first.
 */
import { simulatedDocumentReader } from '@tarvo/platform/documentReader/index.web';
import { DocumentReaderModule as reader } from './DocumentReaderModule';

test('without the native module it fails cleanly, and starts once that is there', async () => {
  simulatedDocumentReader.hasModule.set(false);
  // With no module to receive it, the language is dropped without an error.
  reader.setupLanguage('en');
  await expect(reader.initialize()).rejects.toMatchObject({ name: 'DocumentReaderModuleError' });
  await expect(reader.isNfcAvailable()).resolves.toBe(false);
  await expect(reader.getSupportedLanguages()).rejects.toMatchObject({
    message: 'Failed to get supported languages',
    cause: { name: 'DocumentReaderModuleError' },
  });

  // The failed attempts left isInitialized false, so the next call looks for the module again and
  // finds it.
  simulatedDocumentReader.hasModule.set(true);
  reader.setupLanguage('zh-Hans-CN');
  await expect(reader.getCurrentLanguage()).resolves.toBe('zh-Hans');
});

test('checks arguments and fills in defaults', async () => {
  const native = await reader.ensureNativeModule();
  const readChip = jest.spyOn(native, 'scanPassportWithNfc').mockResolvedValue('{}');
  const captureFace = jest.spyOn(native, 'captureFace').mockResolvedValue('{}');

  await expect(reader.scanPassportWithNfc('', 'b', 'c', 'd')).rejects.toThrow('Missing required parameters');
  await expect(reader.captureFace('verify')).rejects.toThrow('Chip photo is required');
  // The null takes its default of false, the 0 is kept as a real retry count, and the omitted last
  // argument becomes true.
  await reader.scanPassportWithNfc('a', 'b', 'c', 'd', null, 0);
  // Default parameters replace only undefined, so the null photo reaches the native call as null.
  await reader.captureFace('enrol', null);

  expect(readChip.mock.calls).toEqual([['a', 'b', 'c', 'd', false, 0, true]]);
  expect(captureFace.mock.calls).toEqual([['enrol', null, '', false, '', '', '', '']]);
});
