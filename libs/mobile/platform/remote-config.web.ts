import { askBrowserService } from './browser-services';

export const fetchNews = async () => void (await askBrowserService('remote-config'));

export const putInForce = async () => {};
