/*
 * Requests the configuration, passes on a failure and drops the answer.
 */
import { askBrowserService } from './browser-services';

export const fetchLatest = async () => void (await askBrowserService('remote-config'));

export const putInForce = async () => {};
