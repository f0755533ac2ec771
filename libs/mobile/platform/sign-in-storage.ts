import AsyncStorage from '@react-native-async-storage/async-storage';
import { getReactNativePersistence } from 'firebase/auth';

/** Where a phone keeps who is signed in. */
export const signInStorage = getReactNativePersistence(AsyncStorage);
