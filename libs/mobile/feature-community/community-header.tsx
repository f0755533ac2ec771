import type { BottomTabHeaderProps } from '@react-navigation/bottom-tabs';
import { NavigationTopBar } from '@sylva/ui-kit';

export const CommunityHeader = ({ route, options: { title } }: BottomTabHeaderProps) => (
  <NavigationTopBar route={route} options={{ title }} />
);
