/** Whether users can sign in or be invited with this address. */
export const isValidEmail = (value: unknown): boolean =>
  typeof value === 'string' && /^[a-z0-9._%+-]+@[a-z0-9.-]+\.[a-z]{2,}$/i.test(value);

/** Removes blanks and invisible signs, which come along when addresses are copied. */
export const withoutBlanks = (addresses: string) => addresses.replace(/[\s\p{Cf}]/gu, '');

/** Whether the address is from a public mail service and not from an employer. */
export const isPrivateEmail = (address: string, mailServices: string[]): boolean => {
  const [, beforeEnding] = /^(.*)\.[a-z]{2,}$/i.exec(address) ?? [];
  return mailServices.some((service) => beforeEnding?.toLowerCase().endsWith(service.toLowerCase()));
};

/** A character of a list of addresses. The range from "+" to "@" includes digits, commas and semicolons. */
export const validEmailChars = /[a-z0-9._%+-@]/i;

const RUN = String.raw`[^<>()[\]\\.,;:\s@"]+`;
const NAME = String.raw`(${RUN}(\.${RUN})*|".+")`;
const HOST = String.raw`(\[(\d{1,3}\.){3}\d{1,3}\]|([a-z\d-]+\.)+[a-z]{2,})`;
const MAIL = new RegExp(`^${NAME}@${HOST}$`);

/** The form fields' check, which also knows quoted names and numeric hosts. */
export const isMailValid = (text: string): boolean => MAIL.test(text.toLowerCase());
