import { Platform, type ViewStyle } from 'react-native';

/** The shadow of something raised; the higher the level, the higher it seems. */
export const elevation = (level: number): ViewStyle =>
  Platform.OS === 'android'
    ? { elevation: level }
    : {
        shadowOffset: { width: 0, height: 0.6 * level },
        shadowOpacity: 0.0015 * level + 0.18,
        shadowRadius: 0.54 * level,
      };

/** The same for views at the bottom of the screen, such as sheets: their shadow falls upwards. */
export const elevationFromBelow = (level: number): ViewStyle => ({
  ...elevation(level),
  shadowOffset: { width: 0, height: -2 },
});
