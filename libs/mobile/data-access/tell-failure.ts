import { i18n } from '@sylva/i18n';
import { showToast } from '@sylva/ui-kit/toast';

/** Says that something did not work, where there is nothing better to say. */
export const tellFailure = () => showToast(i18n.t('errors.unhandled'));
