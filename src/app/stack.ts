import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { NavigatorID, Routes } from '@sylva/navigation';

/** The root stack, which contains all other navigators. */
export const Stack = createNativeStackNavigator<Routes, NavigatorID.rootStack>();
