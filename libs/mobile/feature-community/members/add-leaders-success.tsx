import { hideToast, type ToastMessage, ToastSuccess } from '@sylva/ui-kit';

export const AddLeadersSuccess = ({ text1 }: ToastMessage) => (
  <ToastSuccess text={text1} onPress={hideToast} />
);
