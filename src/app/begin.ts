import { startRemoteConfig } from '@sylva/data-access';
import { startToSpeak } from '@sylva/i18n';
import { errorReports } from '@sylva/platform';

/** What need not wait for the rest of the app to load. */

errorReports.start();
void startRemoteConfig();
export const textsReady = startToSpeak();
