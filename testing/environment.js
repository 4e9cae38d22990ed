const ReactNativeEnvironment = require('@react-native/jest-preset/jest/react-native-env');

// Taking apart the memory of a worker that held the whole app outlasts Jest's patience, and would pass for a leak.
if (process.send) process.once('exit', () => process.reallyExit(process.exitCode));

const START = Date.parse('2026-12-17T10:00:00+08:00');

/** Sample data follows the clock, so a test on the real one would pass or fail by the hour at which it is run. */
function startClock({ global, fakeTimersModern }) {
  const offset = START - Date.now();
  const now = () => Date.now() + offset;
  global.Date.now = now;
  global.Date = new Proxy(global.Date, {
    construct: (target, args, subclass) =>
      Reflect.construct(target, args.length > 0 ? args : [now()], subclass),
  });

  const installFakes = fakeTimersModern.useFakeTimers.bind(fakeTimersModern);
  fakeTimersModern.useFakeTimers = (options) => installFakes({ now: now(), ...options });
}

/** A component that leaves after its test may clear an immediate of the stopped clock. Node would lose count of its own. */
function guardImmediates(global) {
  const { clearImmediate } = global;
  global.clearImmediate = (immediate) => {
    if (immediate?.constructor.name === 'Immediate') clearImmediate(immediate);
  };
}

/** Keeps Node's own web classes within reach: Expo replaces some, and the sandbox needs the real ones. */
module.exports = class extends ReactNativeEnvironment {
  constructor(...args) {
    super(...args);
    startClock(this);
    guardImmediates(this.global);
    // A test's own `process.env` is a copy, which the date functions never see.
    this.global.setProcessTimeZone = (zone) => {
      if (zone) process.env.TZ = zone;
      else delete process.env.TZ;
    };
    this.global.nodeGlobals = {
      Request,
      Response,
      Headers,
      FormData,
      URL,
      URLSearchParams,
      TextDecoder,
      structuredClone,
    };
  }
};
