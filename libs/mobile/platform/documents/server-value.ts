import type * as Library from 'firebase/firestore';

/** Something to write that the server works out. The database's library makes it when it is written. */
export class ServerValue {
  constructor(readonly make: (library: typeof Library) => Library.FieldValue) {}
}

export const increment = (by: number) => new ServerValue((library) => library.increment(by));
export const arrayUnion = (...members: unknown[]) =>
  new ServerValue((library) => library.arrayUnion(...members));
export const deleteField = () => new ServerValue((library) => library.deleteField());
export const serverTimestamp = () => new ServerValue((library) => library.serverTimestamp());
