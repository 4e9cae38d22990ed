/*
 * Merges the scenes of eight areas into one record keyed by title; of two scenes with the same
 * title, the later stays.
 */
import type { Scenes } from '../scene';
import { CAR_PARK } from './carPark';
import { MEMBER } from './member';
import { MESSAGES } from './messages';
import { START } from './start';
import { TAGS } from './tags';
import { TRAVEL } from './travel';
import { VALET } from './valet';
import { WALLET } from './wallet';

export const SCENES: Scenes = {
  ...START,
  ...TRAVEL,
  ...MEMBER,
  ...MESSAGES,
  ...TAGS,
  ...CAR_PARK,
  ...VALET,
  ...WALLET,
};
