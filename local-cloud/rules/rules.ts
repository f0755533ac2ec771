import { isDeepStrictEqual } from 'node:util';
import type { Documents, Fields } from '../documents/documents';

/** A signed-in user tries to read a document, or to change it from `before` to `after`. */
interface Attempt {
  uid: string;
  /** The parts of the path that the stars in `RULES` stand for. */
  names: string[];
  /** The stored document. For a query, the fields whose values its conditions fix. */
  before?: Fields;
  after?: Fields;
  documents: Documents;
}
type Rule = (attempt: Attempt) => boolean;

const signedIn: Rule = () => true;
const owner: Rule = ({ uid, names }) => names[0] === uid;
const ownerInGroup: Rule = ({ uid, names }) => names[1] === uid;
const addressee: Rule = ({ uid, before }) => before?.uid === uid;

const isLead = (uid: string, group?: Fields) => Array.isArray(group?.admins) && group.admins.includes(uid);
const lead: Rule = ({ uid, before }) => isLead(uid, before);
const leadOfItsGroup: Rule = ({ uid, before, after, documents }) =>
  !before && isLead(uid, documents.get(`groups/${after?.groupId}`));

const all =
  (...rules: Rule[]): Rule =>
  (attempt) =>
    rules.every((rule) => rule(attempt));

/** These fields must keep their values. Missing and empty ones may be added. */
const keeps =
  (...fields: string[]): Rule =>
  ({ before, after }) =>
    fields.every((field) => before?.[field] == null || isDeepStrictEqual(before[field], after?.[field]));

const changesOnly =
  (...fields: string[]): Rule =>
  ({ before, after }) =>
    Object.keys({ ...before, ...after }).every(
      (field) => fields.includes(field) || isDeepStrictEqual(before?.[field], after?.[field]),
    );

/** What the app may do with documents by itself. What is not listed is refused. */
const RULES: Record<string, { read?: Rule; write?: Rule }> = {
  'users/*': {
    read: owner,
    write: all(owner, keeps('offset', 'seedlingsEarned', 'groups', 'customer')),
  },
  'users/*/dailyFootprints/*': { read: owner },
  'publicProfiles/*': { read: signedIn, write: owner },
  'groups/*': { read: signedIn, write: all(lead, changesOnly('isLocked', 'name', 'image', 'admins')) },
  'groups/*/publicProfiles/*': { read: signedIn, write: ownerInGroup },
  'groupEvents/*': { write: leadOfItsGroup },
  'groupInvites/*': { read: signedIn },
  'challenges/*': { read: signedIn },
  'challengesNew/*': { read: signedIn },
  'challengesNew/*/publicProfiles/*': { read: signedIn },
  'challengesNew/*/teams/*': { read: signedIn },
  'upcomingChallenges/*': { read: signedIn },
  'notifications/*': { read: addressee, write: all(addressee, changesOnly('read')) },
  'reviews/*': { read: addressee },
  'seedlings/*': { read: signedIn },
  'transportation/*': { read: addressee },
  'products/*': { read: signedIn },
  'pricing/*': { read: signedIn },
};

/** Whether the app may do this to the document at `path` in the name of `uid`. */
export function isAllowed(
  action: 'read' | 'write',
  path: string,
  { uid, ...attempt }: Omit<Attempt, 'uid' | 'names'> & { uid?: string },
): boolean {
  const parts = path.split('/');
  const rule = RULES[parts.map((part, index) => (index % 2 ? '*' : part)).join('/')]?.[action];
  return !!uid && !!rule?.({ uid, names: parts.filter((_, index) => index % 2), ...attempt });
}
