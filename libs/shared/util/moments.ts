/** When today began, in milliseconds. Unlike a date, this also changes when the user flies over the date line. */
export const startOfToday = () => new Date().setHours(0, 0, 0, 0);

/** Whether a remembered time is less than `period` milliseconds away. It lies ahead if the clock was put back since. */
export const isRecent = (time: number, period: number) => Math.abs(Date.now() - time) < period;
