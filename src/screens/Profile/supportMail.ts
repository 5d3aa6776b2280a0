import type { User } from '@/api/types';
import { type MailStatus, writeMail } from '@/platform/mail';
import { isIOS, mailSignature } from '@/utils/env';
import { describeClient } from './describeClient';

type Field = [name: string, value: string];

const stringify = (fields: Field[]) => '\n'.repeat(5) + fields.map(([name, value]) => `${name}: ${value}\n`).join('');

/** By which support sees that nobody has changed the lines above it, each ended by "\n": a rolling hash of 32 bits. */
export function createSignature(text: string): string {
  const { start, multiplier } = mailSignature;
  let hash = start;
  for (let index = 0; index < text.length; index++) {
    hash = (Math.imul(hash, multiplier) + text.charCodeAt(index)) | 0;
  }
  return String(hash);
}

/** Writes to support, with all that it needs to know about the player's app, device and account. */
export async function sendSupportMail(to: string, user: User): Promise<MailStatus> {
  const client = await describeClient(user);
  const fields: Field[] = [
    ['App Version', client.appVersion],
    ['Update Version', client.updateVersion],
    ['Platform', isIOS ? 'ios' : 'android'],
    ['Wallet', client.ethAddress],
    ['Device ID', client.deviceId],
    ['Device Model', client.deviceModel],
    ['Device OS', client.deviceOs],
    ['Main Pet ID', client.mainPetId],
  ];
  const signature = createSignature(stringify(fields));
  return writeMail({
    to,
    copy: user.email && user.email !== to ? user.email : undefined,
    subject: 'Support Request',
    body: stringify([...fields, ['Signature', signature]]),
  });
}
