/*
 * Builds the addresses and app ids that depend on the settings, once, when the module loads. Most
 * are a path joined to a base address; the rest derive from the bundle id, the store id or the
 * platform. A changed setting therefore has no effect on them until the next start.
 */
import { Platform } from 'react-native';
import { androidPackage } from './android-package';
import { settings } from './settings';

const { APP_ENGINE_URL, APP_STORE_ID, BUNDLE_ID, COUNTRY_LOOKUP_KEY, COUNTRY_LOOKUP_URL, WEB_APP_URL } =
  settings;

/**
 * The schema refuses a base address that ends in "/", so the slash that starts each path here is
 * the only one at the joint.
 */
export const CREATE_TEAM = `${APP_ENGINE_URL}/groups/createTeam`;
/**
 * Some paths differ from the names of their constants, as here and in `plantTrees` or
 * `validateVIN` below. The path is what the server receives, so renaming a constant must leave it
 * as it is.
 */
export const DELETE_TEAM = `${APP_ENGINE_URL}/groups/deleteGroup`;
export const JOIN_GROUP_OR_TEAM_API = `${APP_ENGINE_URL}/groups/joinGroupOrTeam`;
export const LEAVE_GROUP_OR_TEAM_API = `${APP_ENGINE_URL}/groups/leaveGroup`;
export const REMOVE_MEMBERS_API = `${APP_ENGINE_URL}/groups/removeMembers`;

export const MAGIC_SIGN_IN_API = `${APP_ENGINE_URL}/magicSignIn`;
export const FETCH_AUTH_PROVIDER = `${APP_ENGINE_URL}/tasks/fetchAuthProvider`;
export const UPDATE_DISPLAY_NAME = `${APP_ENGINE_URL}/users/updateDisplayName`;
export const DELETE_ACCOUNT = `${APP_ENGINE_URL}/tasks/deleteUser`;
export const SEND_WELCOME_EMAIL_API = `${APP_ENGINE_URL}/email/welcome`;
export const UPDATE_EMAIL_IN_SENDGRID_LISTS_API = `${APP_ENGINE_URL}/updateEmailToCustomerList`;

export const CREATE_GROUP_INVITE = `${APP_ENGINE_URL}/tasks/createGroupInvite`;
export const INVITE_BY_EMAIL = `${APP_ENGINE_URL}/tasks/inviteUsersByEmail`;
export const FETCH_INVITATION = `${APP_ENGINE_URL}/tasks/fetchInvitation`;
export const CONSUME_INVITATION = `${APP_ENGINE_URL}/tasks/consumeInvitation`;
export const DENY_INVITATION = `${APP_ENGINE_URL}/tasks/denyInvitation`;

export const DAILY_REVIEW_API = `${APP_ENGINE_URL}/tasks/dailyReview`;
export const DAILY_ACTIONS_API = `${APP_ENGINE_URL}/tasks/dailyActions`;
export const WELCOME_REWARD_API = `${APP_ENGINE_URL}/tasks/welcomeReward`;
export const CONTENT_REWARD_API = `${APP_ENGINE_URL}/tasks/contentReward`;
export const PLANT_SEEDLINGS_API = `${APP_ENGINE_URL}/tasks/plantTrees`;
export const REDEEM_VOUCHER_API = `${APP_ENGINE_URL}/tasks/validateVIN`;
export const PAYMENT_INTENT_API = `${APP_ENGINE_URL}/stripe/create-payment-intent`;

export const INVITE_LINK_PREFIX = `${WEB_APP_URL}/invite`;
export const DEFAULT_COUNTRY_API = `${COUNTRY_LOOKUP_URL}/country_code?api-key=${COUNTRY_LOOKUP_KEY}`;
export const APPLE_MERCHANT_ID = `merchant.${BUNDLE_ID}`;
/**
 * An id such as `example.my-app` becomes `example.my_app`. The Play Store address below needs this
 * form, not the bundle id itself.
 */
export const ANDROID_PACKAGE = androidPackage(BUNDLE_ID);

/** Where testers find the newest build. */
export const TEST_APP_URL =
  Platform.OS === 'ios'
    ? `https://beta.itunes.apple.com/v1/app/${APP_STORE_ID}`
    : `https://play.google.com/store/apps/details?id=${ANDROID_PACKAGE}`;
