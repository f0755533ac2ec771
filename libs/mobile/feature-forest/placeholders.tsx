/*
 * Fills the forest's screens and modals with shared components that show just a title, and its
 * toasts with ones that close when pressed.
 */
import {
  ComingModal,
  ComingScreen,
  hideToast,
  ToastError,
  type ToastMessage,
  ToastSuccess,
} from '@sylva/ui-kit';

export const ForestBottomSheetNavigator = () => <ComingScreen title="Forest" />;
export const PlantedTreeModal = () => <ComingModal title="Planted trees" />;
export const PurchaseSuccessModal = () => <ComingModal title="Your new seedlings" />;
export const NotEnoughSeedlings = () => <ComingModal title="Not enough seedlings" />;

/**
 * A press only hides the toast and stores nothing.
 */
export const CoachMark = ({ text1 }: ToastMessage) => <ToastSuccess text={text1} onPress={hideToast} />;
export const NoTreeDataToast = ({ text1 }: ToastMessage) => <ToastError text={text1} onPress={hideToast} />;
