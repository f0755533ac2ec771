import { startRemoteConfig } from '@sylva/data-access';
import { errorReports } from '@sylva/platform';

/** What need not wait for the rest of the app to load. */

errorReports.start();
void startRemoteConfig();
