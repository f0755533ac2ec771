import EntypoIcons from '@expo/vector-icons/Entypo';
import FontAwesome6 from '@expo/vector-icons/FontAwesome6';
import Ionicons from '@expo/vector-icons/Ionicons';
import Octicons from '@expo/vector-icons/Octicons';
import type { ComponentProps } from 'react';

/** Signs that screen readers pass over: what holds them has a label. */

export const Icon = (props: ComponentProps<typeof FontAwesome6>) => (
  <FontAwesome6 solid aria-hidden {...props} />
);

export const Octicon = (props: ComponentProps<typeof Octicons>) => <Octicons aria-hidden {...props} />;

export const Ionicon = (props: ComponentProps<typeof Ionicons>) => <Ionicons aria-hidden {...props} />;

export const Entypo = (props: ComponentProps<typeof EntypoIcons>) => <EntypoIcons aria-hidden {...props} />;
