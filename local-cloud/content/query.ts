/** The parameters of an address, where "filters[uid][$eq]=zuze" is a record in a record in a record. */
export interface Query {
  [name: string]: Query | string;
}

/** Without a prototype, no name in an address can mean anything else. */
const record = (): Query => Object.create(null);

/** The server's own reader stops after five brackets; the filters on articles need more. */
export function queryOf(url: string): Query {
  const query = record();
  for (const [path, value] of new URL(url, 'http://localhost').searchParams) {
    const names = path.split(/[[\]]+/).filter(Boolean);
    const last = names.pop() ?? '';
    let inner = query;
    for (const name of names) inner = (inner[name] ??= record()) as Query;
    inner[last] = value;
  }
  return query;
}
