let last = 0;

/**
 * The present time to the microsecond, always later than the one before. It tells the versions of a document apart, so
 * it follows the machine's clock: the cloud's clock can be set back.
 */
export function nextVersion(): string {
  last = Math.max(last + 1, Date.now() * 1000);
  const milliseconds = new Date(Math.floor(last / 1000)).toISOString().slice(0, -1);
  return `${milliseconds}${String(last % 1000).padStart(3, '0')}Z`;
}
