/*
 * Tests whether text that was sent has the shape of an email address or a phone number.
 */
import { textOf } from '../visibleText';

export const isEmail = (sent: string) => /^\S+@\S+\.\S+$/.test(textOf(sent, 254));

export const isPhoneNumber = (sent: string) => /^\d{6,14}$/.test(textOf(sent));
