const VERSIONS = { android: 35, ios: '18.4' };

/** Loads a phone adapter, with its libraries, as on the given system. */
export function loadOnPhone<Adapter>(os: keyof typeof VERSIONS, load: () => Adapter): Adapter {
  let adapter: Adapter | undefined;
  jest.isolateModules(() => {
    const { Platform } = jest.requireActual<typeof import('react-native')>('react-native');
    Object.defineProperties(Platform, { OS: { value: os }, Version: { value: VERSIONS[os] } });
    adapter = load();
  });
  if (!adapter) throw new Error('The adapter did not load');
  return adapter;
}
