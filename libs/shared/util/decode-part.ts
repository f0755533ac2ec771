/** Decodes a part of an address. A part with a broken escape, such as "100%", stays as it is. */
export function decodePart(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}
