import type { Documents, StoredDocument } from './documents/documents';

/** Everything the cloud knows. Plain JSON, so that it can be written to disk as it stands. */
export interface State {
  /** The addresses of the cloud and the app when this was saved. Many links in the state begin with them. */
  addresses: { cloud: string; app: string };
  /** By path, such as "users/u1". */
  documents: Record<string, StoredDocument>;
  accounts: Account[];
  /** One-time codes of the sign-in links that were mailed and not used yet, each for one of the user's companies. */
  signInCodes: Record<string, { email: string; customer?: string }>;
  mails: Mail[];
  /** Uploaded pictures by their path, such as "images/users/u1/profilePicture.jpg". */
  pictures: Record<string, Picture>;
  /** What the content service serves, by collection. */
  content: Record<string, ContentEntry[]>;
  providers: SignInProvider[];
  customers: Customer[];
  /** The two-letter country that every visitor seems to come from. */
  country: string;
  /** Rewards of a fixed size. Those that are missing are worked out by the backend. */
  rewards?: Partial<Rewards>;
  /** Short links: code to long link. */
  links: Record<string, string>;
  payments: Record<string, Payment>;
  /** Milliseconds between this machine's clock and the cloud's. */
  clockOffset: number;
  /** Signs identity tokens, so that nobody else can make one. */
  secret: string;
}

export interface Account {
  uid: string;
  email: string;
  /** Empty until the user gives a name. */
  name: string;
  /** The user's companies. With two or more, the user chooses one at the sign-in. */
  customers: string[];
  /** When the account was made, ISO 8601. */
  created: string;
  disabled?: boolean;
  /** Signs in at once, without a mail. */
  isTest?: boolean;
  /** Sign-in methods used so far, such as "emailLink" or "oidc.birch". */
  methods: string[];
}

export interface Mail {
  id: string;
  to: string;
  subject: string;
  text: string;
  /** What the mail's button opens. */
  link: string;
  /** ISO 8601. */
  sent: string;
}

export interface Picture {
  contentType: string;
  cacheControl?: string;
  /** Part of the download address, new at every upload. */
  token: string;
  /** Base64. */
  data: string;
  updated: string;
}

export interface ContentEntry {
  id: number;
  attributes: Record<string, unknown>;
}

export interface SignInProvider {
  id: string;
  name: string;
  icon: string;
  issuer: string;
  clientId: string;
}

export interface Customer {
  id: string;
  name: string;
  icon: string;
  banner: string;
}

export interface Rewards {
  review: number;
  actions: number;
  welcome: number;
  content: number;
}

export interface Payment {
  uid: string;
  clientSecret: string;
  /** Smallest unit of the currency. */
  price: number;
  currency: string;
  seedlings: number;
  status: 'open' | 'paid';
}

/** What all parts of the local cloud share. */
export interface Cloud {
  state: State;
  documents: Documents;
  /** The cloud's time. Journeys set it; it runs on from there. */
  now(): Date;
  /** Where the cloud itself answers, without a trailing slash. */
  url: string;
  /** Where the app is opened; sign-in and invitation links begin with it. */
  appUrl: string;
  /** Says that `state` has changed and should reach the disk soon. */
  changed(): void;
  /** Remembers what the app sent, for people and journeys to look at. Never pass a secret. */
  log(sent: Omit<Sent, 'time'>): void;
  /**
   * Called before a request is answered. `names` are the request's path or the collections that it uses. If a failure
   * was ordered for one of them, this waits for the ordered delay and throws the ordered `Refusal`.
   */
  mayFail(...names: string[]): Promise<void>;
}

export interface Sent {
  /** ISO 8601. */
  time: string;
  /** The request's method, or "WRITE" for a change to the database. */
  method: string;
  path: string;
  query?: Record<string, unknown>;
  body?: unknown;
  uid?: string;
}

/** An answer that reports an error. Handlers throw it, and the server sends it. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly body: string | object = '',
  ) {
    super(typeof body === 'string' ? body : JSON.stringify(body));
  }
}
