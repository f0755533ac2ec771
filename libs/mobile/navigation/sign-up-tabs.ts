/** The two tabs of an older sign-up form. */
export enum SignUpTabs {
  signUp,
  signIn,
}
