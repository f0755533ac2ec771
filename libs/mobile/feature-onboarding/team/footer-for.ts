/** The key of the text about a team with this number of members. */
export function footerFor(members: number) {
  if (!members) return 'footer-no-members';
  if (members < 5) return 'footer-small-team';
  return members < 10 ? 'footer-team-on-rise' : 'footer-full-team';
}
