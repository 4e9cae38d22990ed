/*
 * Checks typed contact and vehicle details, each against the whole text. Only the phone number is
 * stripped of blanks first.
 */
import { readCode } from './codes';

export const validateEmail = (text: string) =>
  !/\.\.|\.@|@\./.test(text) && /^[\w.%+-]+@[A-Za-z\d.-]+\.[A-Za-z]{2,64}$/.test(text);

export const normalizeVelmoraPhoneNumber = readCode;

export const validateVelmoraPhoneNumber = (text: string) =>
  /^[4-9]\d{7}$/.test(normalizeVelmoraPhoneNumber(text));

/** Plates never carry I, O or Q. */
export const validateLicensePlateNumber = (text: string) =>
  /^[\dA-HJ-NPR-Z ]{1,8}$/.test(text) && text === text.trim();

export const validateOctopusCardNumber = (text: string) => /^\d{8,9}$/.test(text);
