import { randomUUID } from 'node:crypto';
import type { Cloud, Mail } from '../cloud';

/** "Sends" a mail: it appears at once on the mail page and under /control/mails. */
export function deliver(cloud: Cloud, letter: Pick<Mail, 'to' | 'subject' | 'text' | 'link'>): void {
  cloud.state.mails.push({ id: randomUUID(), ...letter, sent: cloud.now().toISOString() });
  cloud.changed();
}
