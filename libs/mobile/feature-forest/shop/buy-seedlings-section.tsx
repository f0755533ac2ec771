import type { ProjectId } from '@sylva/types';
import type { StyleProp, ViewStyle } from 'react-native';

interface Props {
  /** Where the new seedlings are to be planted. */
  project?: ProjectId;
  style?: StyleProp<ViewStyle>;
}

/** Seedlings for sale. */
export const BuySeedlingsSection = (_props: Props) => null;
