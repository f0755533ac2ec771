import { networkFailure } from './network-failure';

/** Waits for an answer, but not for ever: after `limit` milliseconds it counts as lost. */
export function withinTime<T>(limit: number, answer: Promise<T>): Promise<T> {
  let timer: ReturnType<typeof setTimeout>;
  const isOver = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(networkFailure()), limit);
  });
  return Promise.race([answer, isOver]).finally(() => clearTimeout(timer));
}
