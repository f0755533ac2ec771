/** Replaces `before` by `after` in a file of the native projects, unless an earlier run has done so. */
export function replaced(code: string, before: string, after: string): string {
  if (code.includes(after)) return code;
  if (!code.includes(before))
    throw new Error(`Begin anew with \`npm run native\`, or the template no longer says ${before}`);
  return code.replace(before, () => after);
}
