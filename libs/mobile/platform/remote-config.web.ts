import { askBrowserService } from './browser-services';

export const load = async () => void (await askBrowserService('remote-config'));
