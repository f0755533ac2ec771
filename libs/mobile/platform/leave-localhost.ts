import { Env } from '@sylva/types';
import { Platform } from 'react-native';
import { ENV } from './settings';

// Browsers keep data apart by address, and the links in mails lead to 127.0.0.1.
if (Platform.OS === 'web' && ENV === Env.dev && globalThis.location?.hostname === 'localhost')
  window.location.hostname = '127.0.0.1';
