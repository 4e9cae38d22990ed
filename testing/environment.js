const ReactNativeEnvironment = require('@react-native/jest-preset/jest/react-native-env');

/** Keeps Node's own web classes within reach: Expo replaces some, and the sandbox needs the real ones. */
module.exports = class extends ReactNativeEnvironment {
  constructor(...args) {
    super(...args);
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
