import { randomBytes } from 'node:crypto';
import type { RequestHandler, Response } from 'express';

/**
 * A channel carries messages both ways over ordinary requests, which is how the database's library
 * speaks in browsers and on phones. The client sends its messages with short POSTs. The cloud sends its own in the
 * answer to a long GET, which the client repeats. Messages have numbers, and each GET names the last one that arrived.
 */

/** The cloud's end of a channel. */
export interface Stream {
  receive(message: object): void;
  close?(): void;
}

export type Send = (...messages: object[]) => void;

/** `headers` come in the request's body, one a line. Browsers would ask for permission to send real ones. */
type OpenStream = (send: Send, headers: string) => Stream;

/** A GET gets an empty message after this time. The client gives up a GET that is silent for 1.5 times as long. */
const KEEP_ALIVE = 30_000;
/** Messages are kept this long for a client that stays away, such as a phone that sleeps. */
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
  /** Whether the answer stays open after a message. Some proxies pass an answer on only when it is complete. */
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
   * Takes messages from the client. They have numbers too, because the client repeats them when our answer was lost.
   * The answer says whether a GET is open and how many messages were sent there, so that the client misses none.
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
    // The client waits for a first message, to see that no proxy holds it back.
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
      // When the client finds "Unknown SID" after other words, it opens a new channel.
      response.status(400).send('Error: Unknown SID');
    } else if (method === 'GET') {
      channel.answerWith(response, Number(query.AID), query.CI === '0');
    } else {
      response.send(piece(channel.receive(body)));
    }
  };
}
