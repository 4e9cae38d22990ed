/*
 * Wraps the platform's trace service and limits trace names to a fixed set.
 */
import { traces } from '@tarvo/platform/traces';
import type { HttpMethod, Trace } from '@tarvo/platform/traces/types';

export const PERFORMANCE_TRACES = {
  APP_STARTUP: 'App init after splash screen',
  APP_LOAD_PREFERRED_DATA: 'Load app preferred data',
  APP_LOAD_ALL_DATA: 'Load app all data',
  LOAD_USER_PROFILE: 'Load user profile',
  SCREEN_NAVIGATION: 'Screen navigation',
  FETCH_RECOMMENDATION_DATA: 'Fetch recommendation data',
} as const;

/**
 * The union of the texts, not of the keys: 'Screen navigation' is a TraceName, 'SCREEN_NAVIGATION'
 * is not.
 */
export type TraceName = (typeof PERFORMANCE_TRACES)[keyof typeof PERFORMANCE_TRACES];

export const createTrace = (name: TraceName) => traces.createTrace(name);

/**
 * Gives undefined when there is no trace.
 */
export const stopTrace = (trace?: Trace) => trace?.stop();

export const createHttpMetric = (url: string, method: HttpMethod) => traces.createHttpMetric(url, method);
