import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { NavigatorID, Routes } from '@sylva/navigation';

/** Lies under everything else. */
export const Stack = createNativeStackNavigator<Routes, NavigatorID.rootStack>();
