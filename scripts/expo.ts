/** How Expo runs here. It need not look for `.env`: where that counts, it has been read into the environment. */
export const EXPO = { EXPO_NO_DOTENV: '1', EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1' };
