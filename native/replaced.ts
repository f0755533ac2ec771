/** A file of the phones' projects with other words in one place. It may have been changed by an earlier run. */
export function replaced(code: string, before: string, after: string): string {
  if (code.includes(after)) return code;
  if (!code.includes(before)) throw new Error(`The project's template no longer says ${before}`);
  return code.replace(before, () => after);
}
