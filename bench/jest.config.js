/**
 * Runs the `.work.ts` files under bench with the main Jest settings.
 */
const base = require('../jest.config');

module.exports = {
  ...base,
  rootDir: '..',
  roots: ['<rootDir>/bench'],
  testMatch: ['**/*.work.ts'],
};
