import { randomBytes, scrypt, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';
import { MinPasswordLength } from '../../src/constants/SharedConstants';
import { Refusal } from '../server/Refusal';
import { textOf } from '../visibleText';

const derive = promisify<string, Buffer, number, Buffer>(scrypt);

export async function hashPassword(password: string): Promise<string> {
  const salt = randomBytes(16);
  return `${salt.toString('hex')}:${(await derive(password, salt, 32)).toString('hex')}`;
}

export async function isPassword(password: string | undefined, hash: string): Promise<boolean> {
  const [salt = '', key = ''] = hash.split(':');
  return timingSafeEqual(
    await derive(textOf(password), Buffer.from(salt, 'hex'), 32),
    Buffer.from(key, 'hex'),
  );
}

export async function hashNewPassword(password: string | undefined): Promise<string> {
  if (textOf(password).length < MinPasswordLength) {
    throw new Refusal(400, `A password needs at least ${MinPasswordLength} characters.`);
  }
  return hashPassword(textOf(password));
}
