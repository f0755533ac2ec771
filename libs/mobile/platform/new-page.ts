import { Linking } from 'react-native';

export const openNewPage = (address: string): Promise<void> => Linking.openURL(address);
