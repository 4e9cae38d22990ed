declare const setProcessTimeZone: (zone: string | undefined) => void;

/** Sets the phone to a time zone for the tests of the enclosing `describe`. */
export function withDeviceZone(zone: string) {
  beforeAll(() => setProcessTimeZone(zone));
  afterAll(() => setProcessTimeZone(process.env.TZ));
}
