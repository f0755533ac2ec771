import { isRecord } from '@sylva/util';

/** An address with a query or fragment, which may hold secrets. A position in a script, as ":12:3", may follow. */
const ADDRESS = /^(.*?(?:[/:]|%2F).*?)(?:[?#]|%3F|%23).*?((?::\d+:\d+)?\)?)$/i;

const withoutQuery = (word: string) => (/[?#]|%3F|%23/i.test(word) ? word.replace(ADDRESS, '$1$2') : word);

const SECRETS: [pattern: RegExp, replacement: string][] = [
  [/[\w.+-]{1,64}(?:@|%40)[\w-]+(?:\.[\w-]+)+/g, '[e-mail]'],
  [/\beyJ[\w-]+\.[\w.-]+/g, '[token]'],
  [/\b(Bearer) \S+/gi, '$1 [token]'],
  // The secret of a payment. With it anybody can pay, or see who has paid.
  [/\b\w{1,64}_secret_\w+/g, '[secret]'],
  // What a pressed element is called, which is often a colleague's name.
  [/\[(aria-label|title|alt)=".*?"\]/gs, '[$1]'],
];

const cleanText = (text: string) =>
  SECRETS.reduce(
    (rest, [pattern, replacement]) => rest.replace(pattern, replacement),
    text.replace(/[^\s"'<>]+/g, withoutQuery),
  );

/** Members that the reports' library fills with parts of an address or with headers. */
const SECRET_MEMBERS = /query|fragment|cookie|authorization|token/i;

/**
 * Copies a value without secrets, at any depth: without tokens, e-mail addresses and the queries of addresses, which
 * also contain the codes of sign-in links.
 */
export function withoutSecrets<T>(value: T): T;
export function withoutSecrets(value: unknown): unknown {
  if (typeof value === 'string') return cleanText(value);
  if (Array.isArray(value)) return value.map((entry) => withoutSecrets(entry));
  if (!isRecord(value)) return value;
  return Object.fromEntries(
    Object.entries(value)
      .filter(([name]) => !SECRET_MEMBERS.test(name))
      .map(([name, member]) => [name, withoutSecrets(member)]),
  );
}
