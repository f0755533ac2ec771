import { errorReports, openPage } from '@sylva/platform';
import { Platform } from 'react-native';

const NEW_PAGE = { target: '_blank', rel: 'noopener' };

/** Props for a view that opens a page outside the app. In browsers they make it a real link, for keys too. */
export const linkTo = (address: string) => ({
  role: 'link' as const,
  ...(Platform.OS === 'web'
    ? { href: address, hrefAttrs: NEW_PAGE }
    : {
        onPress: () => void openPage(address).catch((error: unknown) => errorReports.reportError(error)),
      }),
});
