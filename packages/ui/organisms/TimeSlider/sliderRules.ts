/*
 * Holds the slider's arithmetic: minutes to positions and back, snapping, and the rule that start
 * and end stay at least half an hour apart.
 */
import { TIME_MAX_MINUTES } from '@tarvo/core/domains/schedules/timeOfDay';
import { clamp } from 'es-toolkit';

const MIN_MINUTES = 0;
export const MAX_MINUTES = TIME_MAX_MINUTES;
export const SNAP_MINUTES_STEP = 30;
const MIN_RANGE_SPAN_MINUTES = 30;
export const THUMB_SIZE = 28;

export type Thumb = 'start' | 'end';
export type MinuteRange = Record<Thumb, number>;

const clampMinutes = (minutes: number) => clamp(minutes, MIN_MINUTES, MAX_MINUTES);

/**
 * Rounds to whole minutes first, so 44.6 becomes 45 and goes up to 60, while 44 goes down to 30.
 */
export const snapMinutesToStep = (minutes: number) =>
  clampMinutes(Math.round(Math.round(minutes) / SNAP_MINUTES_STEP) * SNAP_MINUTES_STEP);

export const minutesToThumbLeft = (minutes: number, trackWidth: number) =>
  (minutes / MAX_MINUTES) * Math.max(trackWidth, 0);

/**
 * The minimum of 1 avoids a division by zero before layout.
 */
export const distanceToMinutes = (distance: number, trackWidth: number) =>
  (distance / Math.max(trackWidth, 1)) * MAX_MINUTES;

/** Takes two snapped values in either order. */
export function rangeBetween(one: number, other: number): MinuteRange {
  // Start is capped so that the span still fits: 1440 and 1440 give 1410 to 1440.
  const start = Math.min(one, other, MAX_MINUTES - MIN_RANGE_SPAN_MINUTES);
  return { start, end: Math.max(one, other, start + MIN_RANGE_SPAN_MINUTES) };
}

/** A thumb never pushes the other one: it stops short of it. */
export function withThumbAt({ start, end }: MinuteRange, thumb: Thumb, minutes: number): MinuteRange {
  // With end at 720, a start of 1440 stops at 690.
  const snapped = snapMinutesToStep(minutes);
  return thumb === 'start'
    ? { start: Math.min(snapped, end - MIN_RANGE_SPAN_MINUTES), end }
    : { start, end: Math.max(snapped, start + MIN_RANGE_SPAN_MINUTES) };
}

export const isDaytime = (minutes: number) => minutes >= 6 * 60 && minutes < 18 * 60;
