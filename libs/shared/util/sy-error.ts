/** Failures that screens tell apart, as area/reason. */
export enum SyErrorCode {
  authNoUser = 'auth/no-user',
  authNoMagicLinkEmailSaved = 'auth/no-magic-link-email-saved',
  joinGroupNoInternet = 'join-group/no-internet',
  joinGroupWrongCode = 'join-group/wrong-code',
  joinGroupNoGroupId = 'join-group/no-group-id',
  plantSeedlingsNoInternet = 'plant-seedlings/no-internet',
}

/**
 * Callers can compare `code` and need not take the message apart.
 */
export class SyError extends Error {
  constructor(
    readonly code: SyErrorCode,
    detail?: string,
  ) {
    // An empty detail counts as none, so no colon is left dangling.
    super(detail ? `[${code}]: ${detail}` : `[${code}]`);
  }
}
