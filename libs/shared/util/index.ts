export { convertOffset } from './convert-offset';
export { decodePart } from './decode-part';
export { isMailValid, isPrivateEmail, isValidEmail, validEmailChars } from './email';
export { generateRandomName } from './generate-random-name';
export { getUrlParameters } from './get-url-parameters';
export { getUtcOffset } from './get-utc-offset';
export { addSeparators, DATE_FORMAT, numberToUnits, roundToTwoDigits } from './numbers';
export { SyError, SyErrorCode } from './sy-error';
export * from './unread';
