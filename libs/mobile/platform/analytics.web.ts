/*
 * Sends analytics from a browser through `askBrowserService`. Any failure, even a build without an
 * address for these services, becomes `false`, so the calls that drop the promise cause no
 * unhandled rejection.
 */
import { askBrowserService } from './browser-services';

const send = (event: string, parameters: Record<string, string>) =>
  askBrowserService('analytics', { method: 'POST', body: { event, parameters } }).then(
    () => true,
    () => false,
  );

export const setUserProperty = (name: string, value: string) => void send('user_property', { [name]: value });

export const logScreenView = (screen: string) =>
  send('screen_view', { screen_name: screen, screen_class: screen });

export const logEvent = (event: string, parameters: Record<string, string>) => void send(event, parameters);
