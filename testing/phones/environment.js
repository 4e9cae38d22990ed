const { loadYoga, ...names } = require('yoga-layout/load');
const TestEnvironment = require('../environment');

/** Holds React Native's layout engine too, which loads itself asynchronously: nothing later can wait for it. */
module.exports = class extends TestEnvironment {
  async setup() {
    await super.setup();
    this.global.yoga = { ...(await loadYoga()), ...names };
  }
};
