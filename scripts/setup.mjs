/*
 * Brings a checkout up to date, running just the stale steps.
 */
import { setUp } from './steps.mjs';

setUp();
