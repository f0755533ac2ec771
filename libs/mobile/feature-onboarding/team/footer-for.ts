/** What to say of a team with so many members. */
export function footerFor(members: number) {
  if (!members) return 'footer-no-members';
  if (members < 5) return 'footer-small-team';
  return members < 10 ? 'footer-team-on-rise' : 'footer-full-team';
}
