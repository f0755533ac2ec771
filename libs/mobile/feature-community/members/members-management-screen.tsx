import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { Routes, ScreenName } from '@sylva/navigation';
import { MemberList } from './member-list';

type Props = NativeStackScreenProps<Routes, ScreenName.manageMembers>;

/** Where a lead decides who else leads the team, and who leaves it. */
export const MembersManagementScreen = ({ route }: Props) => <MemberList groupId={route.params.groupId} />;
