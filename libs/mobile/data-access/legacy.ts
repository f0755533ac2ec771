/*
 * Signs users in, turns an account into one with a password and name, joins groups by short-link
 * codes, makes invitation links and reads daily footprints. Both ways of joining resolve a code to
 * an address, take `groupId` from its query and post it to the same backend call; `joinGroup`
 * fails with coded `SyError`s, `joinGroupOrTeam` with plain messages. The profile atoms are
 * computed from `profileState` through `derived`, so they follow the stored profile and cannot be
 * set. The atoms at the end are separate, writable state held in memory.
 */
import { BottomTabScreens } from '@sylva/navigation';
import {
  accounts,
  ANDROID_PACKAGE,
  APP_STORE_ID,
  BUNDLE_ID,
  documents,
  DYNAMIC_LINKS_URL,
  ENV,
  errorReports,
  INVITE_IMAGE_URL,
  isNetworkFailure,
  JOIN_GROUP_OR_TEAM_API,
  SEND_WELCOME_EMAIL_API,
  shortLinks,
  TEST_CUSTOMER_ID,
  TEST_GROUP_ID,
  TEST_JOIN_CODE,
  TEST_JOIN_CODE_CUSTOMER,
  TEST_JOIN_CODE_ERROR,
  TEST_JOIN_CODE_NO_GROUP,
  TEST_JOIN_CODE_NO_INTERNET,
  TEST_JOIN_CODE_SLOW,
  TEST_JOIN_CODE_WRONG,
  UPDATE_EMAIL_IN_SENDGRID_LISTS_API,
  WEBSITE_URL,
} from '@sylva/platform';
import { type DailyFootprint, type DailyFootprints, Env, type FootprintBaseline } from '@sylva/types';
import { getUrlParameters, SyError, SyErrorCode } from '@sylva/util';
import { atom } from 'jotai';
import { getGroup } from './groups/groups';
import { customerIdState, derived, userCountryState } from './profile/profile';
import { mergeProfileData, mergePublicProfileData } from './profile/user-records';
import { accepted, send, sendAsUser } from './server/backend';
import { readRecord, readRecords } from './server/records';
import { forUser, getUser, getUserAuthToken, userState } from './server/user';

/** What no screen reaches: the app's older ways in, its footprint model, and names kept for both. */

export const getTeam = getGroup;

export const userPhotoState = atom((get) => get(userState)?.photoURL);
export const userEmailState = atom((get) => get(userState)?.email);

export const createAnonymousUser = accounts.signInAsNobody;

export const signInWithPassword = ({ email, password }: { email: string; password: string }) =>
  accounts.signInWithPassword(email, password);

export const resetPassword = ({ email }: { email: string }) => accounts.sendPasswordReset(email);

/**
 * Missing fields go out as empty strings. The answer is handed back as it came, and neither caller
 * looks at its status.
 */
const addToMailingList = (token: string, { name = '', email = '', country = '' }) =>
  send(UPDATE_EMAIL_IN_SENDGRID_LISTS_API, { token, body: { name, email, country } });

async function sendWelcomeEmail(token: string) {
  // `send` also resolves when the server refuses, so the status has to be turned into an error
  // here. The text can be empty, as it is over HTTP/2: a 500 then reads "500" instead of "500:
  // Internal Server Error".
  const { ok, status, statusText } = await send(SEND_WELCOME_EMAIL_API, { method: 'GET', token });
  if (!ok) throw new Error(statusText ? `${status}: ${statusText}` : `${status}`);
}

interface NewUser {
  email: string;
  password: string;
  name: string;
  country?: string;
}

/** Gives the signed-in user a password and a name. */
export async function linkUser({ email, password, name, country }: NewUser): Promise<void> {
  // The token is requested once the password has been added, and both backend calls below share
  // it.
  const token = await forUser(accounts.addPassword(email, password).then(() => getUserAuthToken()));
  // These steps do not depend on each other, so they run together. The first to fail rejects
  // `linkUser`, but the rest still run and the password added above stays.
  await Promise.all([
    accounts.setDisplayName(name),
    mergePublicProfileData({ displayName: name }),
    addToMailingList(token, { name, email, country }),
    sendWelcomeEmail(token),
  ]);
}

/**
 * Both ways of joining use this limit to refuse a code before it is looked up: "abc" fails, "abcd"
 * passes.
 */
const SHORTEST_CODE = 4;
/**
 * Must match the backend's answer letter for letter, or joining a second time is no longer taken
 * as success.
 */
const ALREADY_IN = 'User already a member';

const { joinGroupWrongCode, joinGroupNoGroupId, joinGroupNoInternet } = SyErrorCode;

/** The group that a tester's code stands for, if it is one. */
function groupOfTester(code: string): string | undefined {
  // In production the test codes have no special meaning and are looked up like others.
  if (ENV === Env.production || !code) return undefined;
  if (code === TEST_JOIN_CODE_WRONG) throw new SyError(joinGroupWrongCode);
  if (code === TEST_JOIN_CODE_NO_GROUP) throw new SyError(joinGroupNoGroupId);
  if (code === TEST_JOIN_CODE_NO_INTERNET) throw new SyError(joinGroupNoInternet);
  // A plain error without a `SyErrorCode` lets a tester see how an unforeseen failure is handled.
  if (code === TEST_JOIN_CODE_ERROR) throw new Error('Test');
  return code === TEST_JOIN_CODE ? TEST_GROUP_ID : undefined;
}

/**
 * Resolves the code to an address and reads the group from its query: one ending in
 * "?referrer=u1&groupId=g7" gives "g7". The errors thrown here pass through the catch in
 * `joinGroup`.
 */
async function joinByCode(code: string): Promise<string> {
  if (code.length < SHORTEST_CODE) throw new SyError(joinGroupWrongCode);
  const { groupId } = getUrlParameters(await shortLinks.resolve(code));
  if (!groupId) throw new SyError(joinGroupNoGroupId);
  const answer = await sendAsUser(JOIN_GROUP_OR_TEAM_API, { groupId });
  // A user who is already in the group gets its id as if newly joined; other answers have to pass
  // `accepted`.
  if (answer.text !== ALREADY_IN) accepted(answer);
  // Not awaited: the group id is returned without waiting for this write, and a failed write is
  // reported without failing the join.
  if (ENV !== Env.production && code === TEST_JOIN_CODE_CUSTOMER)
    mergeProfileData({ customer: TEST_CUSTOMER_ID }).catch(errorReports.reportError);
  return groupId;
}

/** Joins the group that a code stands for, and gives its id. */
export async function joinGroup({ code }: { code: string }): Promise<string> {
  // Stands outside the `try`, so the errors a tester asks for reach the caller untranslated.
  // `TEST_JOIN_CODE` gives its group here without a call to the backend.
  const group = groupOfTester(code);
  if (group) return group;
  try {
    // The `await` is needed: without it a rejection would leave the function without passing the
    // `catch`.
    return await joinByCode(code);
  } catch (error) {
    // Renamed because `code` already names the code being joined. An unknown link becomes a wrong
    // code and a network failure becomes "no internet"; what fits neither is thrown on unchanged.
    const { code: reason } = error as { code?: string };
    if (reason === 'dynamicLinks/not-found') throw new SyError(joinGroupWrongCode);
    throw isNetworkFailure(error) ? new SyError(joinGroupNoInternet) : error;
  }
}

/**
 * `name`, `email` and `country` are for the mailing list; the other fields serve the join itself.
 */
interface Joining {
  code?: string;
  teamId?: string;
  displayName?: string;
  profilePicture?: string;
  name?: string;
  email?: string;
  country?: string;
}

const TWO_SECONDS = 2000;

/**
 * Gives the id from the backend's answer, not the `groupId` of the link. Callers can tell failures
 * apart by the message.
 */
export async function joinGroupOrTeam({
  code = '',
  teamId = '',
  displayName = '',
  profilePicture = '',
  ...subscriber
}: Joining): Promise<string> {
  // `setTimeout` hands its third argument to `resolve`, so the promise gives the test group after
  // two seconds without a request.
  if (ENV !== Env.production && code && code === TEST_JOIN_CODE_SLOW)
    return new Promise((resolve) => setTimeout(resolve, TWO_SECONDS, TEST_GROUP_ID));
  const token = await getUserAuthToken();
  if (code && code.length < SHORTEST_CODE) throw new Error('minimum-code-length');
  // These are the two parameters that `createInviteLink` puts into its address. The referrer may
  // be missing, the group may not.
  const { referrer = '', groupId } = getUrlParameters(await shortLinks.resolve(code));
  if (!groupId) throw new Error('GroupId is not provided.');
  const { status, json } = await send(JOIN_GROUP_OR_TEAM_API, {
    token,
    body: { referrer, teamId, groupId, displayName, profilePicture },
  });
  // Has to come before the general check, which would otherwise swallow it. That check accepts 200
  // alone, so even a 201 counts as a failure.
  if (status === 403) throw new Error('team-is-blocked-error');
  if (status !== 200) throw new Error('general-error');
  // Comes after the join has succeeded, and is skipped for those who gave no email.
  if (subscriber.email) await addToMailingList(token, subscriber);
  return json<{ id: string }>().id;
}

interface Invitation {
  groupId: string;
  title: string;
  text: string;
}

/** A short link to the website's calculator, which leads on to the app. */
export const createInviteLink = async ({ groupId, title, text }: Invitation): Promise<string> =>
  shortLinks.shorten({
    link: `${WEBSITE_URL}/carbon-footprint-calculator?referrer=${getUser().uid}&groupId=${groupId}`,
    prefix: DYNAMIC_LINKS_URL,
    android: { packageName: ANDROID_PACKAGE },
    ios: { appStoreId: APP_STORE_ID, bundleId: BUNDLE_ID },
    preview: { title, text, image: INVITE_IMAGE_URL },
  });

/**
 * Path segments of the user's collection; appending a day gives the path of that day's document.
 */
const footprintsOf = (uid: string) => ['users', uid, 'dailyFootprints'];

export const getDailyFootprintByDay = (uid: string, day: string) =>
  readRecord<DailyFootprint>([...footprintsOf(uid), day]);

/** The last one before `day`. */
export async function getPreviousDailyFootprint(uid: string, day: string) {
  // Descending order with a limit of one picks the greatest id below `day`, which is the latest
  // day as long as ids sort by date. With entries for the 3rd, 5th and 9th, asking for the 9th
  // gives the 5th. Without an earlier entry the result is undefined.
  const [found] = await readRecords<DailyFootprint>(footprintsOf(uid), {
    where: [['id', '<', day]],
    order: { by: 'id', direction: 'desc' },
    limit: 1,
  });
  return found;
}

/**
 * Both ends are included. The fallback is the last entry before `from`, so it never repeats one of
 * the range, and it can stand in for days before the first entry found.
 */
export async function getDailyFootprintsForMonth(uid: string, from: string, to: string) {
  const [found, dailyFootprintFallback] = await Promise.all([
    documents.readAll<DailyFootprint>(footprintsOf(uid), {
      where: [
        ['id', '>=', from],
        ['id', '<=', to],
      ],
      order: { by: 'id' },
    }),
    getPreviousDailyFootprint(uid, from),
  ]);
  // Keyed by document id; a day without a document has no key.
  const dailyFootprints: DailyFootprints = Object.fromEntries(found.map(({ id, data }) => [id, data]));
  return { dailyFootprints, dailyFootprintFallback, month: from };
}

export const customerState = customerIdState;
/**
 * `derived` reads an empty object while the profile loads or nobody is signed in, so these give
 * undefined then, and `seedlingsEarnedState` gives 0.
 */
export const timeZoneState = derived(({ timeZone }) => timeZone);
export const basicFootprintState = derived(({ basicFootprint }) => basicFootprint);
export const footprintBaselineState = derived(({ footprintBaseline }) => footprintBaseline);
export const colleaguesInvited = derived(({ network }) => network?.friends);
export const seedlingsEarnedState = derived(({ seedlingsEarned }) => seedlingsEarned ?? 0);

/**
 * Replaces a missing baseline with an empty object so that `read` can destructure it. Its sections
 * may still be missing, hence the `?.` in the readers.
 */
const fromBaseline = <T>(read: (baseline: Partial<FootprintBaseline>) => T) =>
  derived(({ footprintBaseline }) => read(footprintBaseline ?? {}));

/**
 * Fills gaps with zeros: a stored `baseline` of 9 and a food baseline of 2 give those two and 0
 * for the other four. The object is built anew whenever the profile changes, so its readers are
 * notified even if the numbers are the same.
 */
export const simpleFootprintBaselineState = fromBaseline(
  ({ baseline = 0, offset = 0, housing, travel, food, consumption }) => ({
    baseline,
    offset,
    housing: housing?.baseline ?? 0,
    travel: travel?.baseline ?? 0,
    food: food?.baseline ?? 0,
    consumption: consumption?.baseline ?? 0,
  }),
);
/**
 * From here on a missing answer stays undefined, which keeps it distinct from a real zero.
 */
export const userHomeSize = fromBaseline(({ housing }) => housing?.homeSize);
export const userBuildingType = fromBaseline(({ housing }) => housing?.buildingType);
export const userBuildingAge = fromBaseline(({ housing }) => housing?.buildingAge);
export const userHouseHoldSize = fromBaseline(({ housing }) => housing?.householdSize);
export const userHeatingSources = fromBaseline(({ housing }) => housing?.heatingSource);
export const userRenewableEnergy = fromBaseline(({ housing }) => housing?.percentageRenewables);
export const userDiet = fromBaseline(({ food }) => food?.dietType);
export const userCalories = fromBaseline(({ food }) => food?.caloriesPerDay);
export const userShoppingFrequency = fromBaseline(({ consumption }) => consumption?.shoppingFrequency);
export const userMonthlyProductExpenses = fromBaseline(
  ({ consumption }) => consumption?.monthlyProductExpenses,
);
export const userMonthlyServiceExpenses = fromBaseline(
  ({ consumption }) => consumption?.monthlyServiceExpenses,
);
export const userKmDrivenPerYear = fromBaseline(({ travel }) => travel?.kmDrivenPerYear);
export const userYearlyTravel = userKmDrivenPerYear;
export const userCarType = fromBaseline(({ travel }) => travel?.carType);
export const userDailyCommute = fromBaseline(({ travel }) => travel?.dailyCommuteKM);

/**
 * Finds the atom for a field by name. The keys can differ from the stored names, as `diet` does
 * from `dietType`, and `country` comes from the profile itself, not from the baseline.
 */
export const footprintFieldSelectors = {
  homeSize: userHomeSize,
  country: userCountryState,
  buildingType: userBuildingType,
  householdSize: userHouseHoldSize,
  heatingSources: userHeatingSources,
  renewableEnergy: userRenewableEnergy,
  buildingAge: userBuildingAge,
  diet: userDiet,
  calories: userCalories,
  shoppingFrequency: userShoppingFrequency,
  monthlyProductExpenses: userMonthlyProductExpenses,
  monthlyServiceExpenses: userMonthlyServiceExpenses,
  carType: userCarType,
  kmDrivenPerYear: userYearlyTravel,
  dailyCommuteKM: userDailyCommute,
};

/**
 * These start afresh with each Jotai store. Some begin as null and others as undefined, which
 * matters to a strict comparison.
 */
export const initialBottomTabState = atom(BottomTabScreens.habitsTab);
export const companyRewardState = atom<{ company: string }>();
export const selectedTreeState = atom<unknown>(null);
export const currentProjectState = atom<unknown>(null);
export const showHintForest = atom(true);
export const joinedTeamOrGroupState = atom<unknown>();
export const leaveTeamState = atom<unknown>();
