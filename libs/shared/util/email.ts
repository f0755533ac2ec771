/** Whether somebody can sign in with it or be invited by it. */
export const isValidEmail = (value: unknown): boolean =>
  typeof value === 'string' && /^[a-z0-9._%+-]+@[a-z0-9.-]+\.[a-z]{2,}$/i.test(value);

/** Whether the address belongs to one of the services that nobody has as an employer. */
export const isPrivateEmail = (address: string, mailServices: string[]): boolean => {
  const [, beforeEnding] = /^(.*)\.[a-z]{2,}$/i.exec(address) ?? [];
  return mailServices.some((service) => beforeEnding?.toLowerCase().endsWith(service.toLowerCase()));
};

/** What may stand in a list of addresses; the last range runs from the plus sign to the at sign. */
export const validEmailChars = /[a-z0-9._%+-@]/i;

const RUN = String.raw`[^<>()[\]\\.,;:\s@"]+`;
const NAME = String.raw`(${RUN}(\.${RUN})*|".+")`;
const HOST = String.raw`(\[(\d{1,3}\.){3}\d{1,3}\]|([a-z\d-]+\.)+[a-z]{2,})`;
const MAIL = new RegExp(`^${NAME}@${HOST}$`);

/** The form fields' check, which also knows quoted names and numeric hosts. */
export const isMailValid = (text: string): boolean => MAIL.test(text.toLowerCase());
