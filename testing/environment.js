const ReactNativeEnvironment = require('@react-native/jest-preset/jest/react-native-env');

/** Keeps Node's own web classes within reach: Expo replaces some, and the sandbox needs the real ones. */
module.exports = class extends ReactNativeEnvironment {
  constructor(...args) {
    super(...args);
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
