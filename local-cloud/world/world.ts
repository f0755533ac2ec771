import { randomBytes } from 'node:crypto';
import type { Account, ContentEntry, Customer, Mail, Rewards, SignInProvider, State } from '../cloud';
import type { Fields } from '../documents/documents';

/** A time in a world's JSON. */
export interface JsonTime {
  time: string;
}

/** Everything that a cloud can start with, as JSON. */
export interface World {
  accounts?: (Partial<Omit<Account, 'created'>> & { uid: string; email: string; created?: JsonTime })[];
  /** By path; times are written `{ "time": "2025-06-08T08:00:00Z" }`. */
  documents?: Record<string, Fields>;
  content?: Record<string, ContentEntry[]>;
  mails?: Mail[];
  providers?: SignInProvider[];
  customers?: Customer[];
  country?: string;
  rewards?: Partial<Rewards>;
}

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

const isTime = (value: unknown): value is JsonTime =>
  isRecord(value) && typeof value.time === 'string' && Object.keys(value).length === 1;

/** Turns the times in a world's JSON into `Date`. */
export function fromJson(value: unknown): unknown {
  if (isTime(value)) return new Date(value.time);
  if (Array.isArray(value)) return value.map(fromJson);
  if (isRecord(value))
    return Object.fromEntries(Object.entries(value).map(([key, member]) => [key, fromJson(member)]));
  return value;
}

/** The reverse of `fromJson`. */
export function toJson(value: unknown): unknown {
  if (value instanceof Date) return { time: value.toISOString() };
  if (Array.isArray(value)) return value.map(toJson);
  if (isRecord(value))
    return Object.fromEntries(Object.entries(value).map(([key, member]) => [key, toJson(member)]));
  return value;
}

/** The state of a cloud that has just begun with `world`; its documents are entered by the caller. */
export function stateOf(world: World, addresses: State['addresses']): State {
  const now = new Date().toISOString();
  return {
    addresses,
    documents: {},
    accounts: (world.accounts ?? []).map(({ created, ...account }) => ({
      name: '',
      customers: [],
      methods: [],
      ...account,
      created: created?.time ?? now,
    })),
    signInCodes: {},
    mails: [...(world.mails ?? [])],
    pictures: {},
    content: world.content ?? {},
    providers: world.providers ?? [],
    customers: world.customers ?? [],
    country: world.country ?? 'DE',
    rewards: world.rewards,
    links: {},
    payments: {},
    clockOffset: 0,
    secret: randomBytes(32).toString('hex'),
  };
}
