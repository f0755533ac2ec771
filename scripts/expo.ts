/** The environment of Expo's commands. They need not read `.env`: `localSettings` does so where it is wanted. */
export const EXPO = { EXPO_NO_DOTENV: '1', EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1' };
