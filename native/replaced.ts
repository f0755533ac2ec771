/** A file of the phones' projects with other words in one place, also when an earlier run has put them there. */
export function replaced(code: string, before: string, after: string): string {
  if (code.includes(after)) return code;
  if (!code.includes(before))
    throw new Error(
      `Begin anew with \`npx expo prebuild --clean\`, or the template no longer says ${before}`,
    );
  return code.replace(before, () => after);
}
