import { ComingScreen } from '@sylva/ui-kit';

export const RedeemCodeScreen = () => <ComingScreen title="Voucher" />;
