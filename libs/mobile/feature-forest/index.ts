export { ForestBottomSheetNavigator } from './forest-bottom-sheet-navigator';
export { CO2_PER_TREE_YEARLY } from '@sylva/footprint';
export { NotEnoughSeedlings } from './planting/not-enough-seedlings';
export { PlantedTreeModal } from './planting/planted-tree-modal';
export { CoachMark, showCoachMark } from './projects/coach-mark';
export { MyForestLocationDetails } from './projects/my-forest-location-details';
export { PurchaseSuccessModal } from './shop/purchase-success-modal';
export { NoTreeDataToast, showNoTreeDataToast } from './trees/no-tree-data-toast';
export { TreeDetails } from './trees/tree-details';
