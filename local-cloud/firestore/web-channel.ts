import { randomBytes } from 'node:crypto';
import type { RequestHandler, Response } from 'express';

/**
 * A channel carries messages both ways over ordinary requests, which is how the database's library
 * speaks in browsers and on phones. The client sends with short POSTs. The cloud sends in the answer
 * to one long GET after the other; each message has a number, and the next GET says which arrived.
 */

/** What stands at the cloud's end of a channel. */
export interface Stream {
  receive(message: object): void;
  close?(): void;
}

export type Send = (...messages: object[]) => void;

/** `headers` are those that a browser may not send without asking, one a line. */
type OpenStream = (send: Send, headers: string) => Stream;

/** The client gives up a GET that brings nothing for one and a half times as long. */
const KEEP_ALIVE = 30_000;
/** Phones sleep; until then a client that comes back finds the messages it has missed. */
const FORGET_AFTER = 5 * 60_000;

type Numbered = [number: number, content: unknown[]];

const piece = (content: unknown[]) => {
  const text = JSON.stringify(content);
  return `${text.length}\n${text}`;
};

class Channel {
  readonly id = randomBytes(12).toString('hex');
  readonly stream: Stream;
  private unconfirmed: Numbered[] = [];
  private sent = 0;
  private received = 0;
  private answer?: Response;
  /** Whether the answer stays open after a message. Some proxies hold back what is not complete. */
  private staysOpen = false;
  private timer?: NodeJS.Timeout;

  constructor(
    open: OpenStream,
    headers: string,
    private forget: () => void,
  ) {
    this.stream = open((...messages) => this.send(...messages.map((message) => [message])), headers);
    this.waitForClient();
  }

  /**
   * The client numbers its messages too, and repeats them when an answer was lost. It learns whether
   * a GET is open and how much was sent there, and asks again if that did not reach it.
   */
  receive(form: Record<string, string> = {}) {
    const first = Number(form.ofs);
    for (let index = 0; index < Number(form.count); index++) {
      if (first + index < this.received) continue;
      this.received = first + index + 1;
      this.stream.receive(JSON.parse(form[`req${index}___data__`] ?? '{}'));
    }
    return [this.answer ? 1 : 0, this.sent, 0];
  }

  answerWith(response: Response, confirmed: number, staysOpen: boolean) {
    this.answer?.end();
    this.answer = response;
    this.staysOpen = staysOpen;
    this.unconfirmed = this.unconfirmed.filter(([number]) => number > confirmed);
    response.on('close', () => this.answer === response && this.waitForClient());
    this.setTimer(KEEP_ALIVE, () => {
      this.staysOpen = false;
      this.send(['noop']);
    });
    if (this.unconfirmed.length) this.write(this.unconfirmed);
    // The first words show the client that nothing on the way holds them back.
    else if (staysOpen) this.send(['noop']);
  }

  close() {
    clearTimeout(this.timer);
    this.answer?.end();
    this.forget();
    this.stream.close?.();
  }

  private send(...contents: unknown[][]) {
    const messages = contents.map((content): Numbered => [++this.sent, content]);
    this.unconfirmed.push(...messages);
    this.write(messages);
  }

  private write(messages: Numbered[]) {
    if (!this.answer) return;
    this.answer.write(piece(messages));
    if (!this.staysOpen) this.waitForClient();
  }

  private waitForClient() {
    this.answer?.end();
    this.answer = undefined;
    this.setTimer(FORGET_AFTER, () => this.close());
  }

  private setTimer(delay: number, action: () => void) {
    clearTimeout(this.timer);
    this.timer = setTimeout(action, delay).unref();
  }
}

export function webChannel(open: OpenStream): RequestHandler {
  const channels = new Map<string, Channel>();

  return ({ method, query, body }, response) => {
    response.type('text/plain').set('Cache-Control', 'no-store');
    if (!query.SID) {
      const channel = new Channel(open, body.headers ?? '', () => channels.delete(channel.id));
      channels.set(channel.id, channel);
      response.send(piece([[0, ['c', channel.id, '', 8, 12, KEEP_ALIVE]]]));
      channel.receive(body);
      return;
    }
    const channel = channels.get(String(query.SID));
    if (query.TYPE === 'terminate') {
      channel?.close();
      response.end();
    } else if (!channel) {
      // The client looks for these words behind others, and then begins anew.
      response.status(400).send('Error: Unknown SID');
    } else if (method === 'GET') {
      channel.answerWith(response, Number(query.AID), query.CI === '0');
    } else {
      response.send(piece(channel.receive(body)));
    }
  };
}
