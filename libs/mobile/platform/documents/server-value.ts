import type * as Library from 'firebase/firestore';

/** A value that the server works out, such as its current time. `forLibrary` turns it into the library's own. */
export class ServerValue {
  constructor(readonly make: (library: typeof Library) => Library.FieldValue) {}
}

export const increment = (by: number) => new ServerValue((library) => library.increment(by));
export const arrayUnion = (...members: unknown[]) =>
  new ServerValue((library) => library.arrayUnion(...members));
export const deleteField = () => new ServerValue((library) => library.deleteField());
export const serverTimestamp = () => new ServerValue((library) => library.serverTimestamp());
