import FontAwesome6 from '@expo/vector-icons/FontAwesome6';
import Octicons from '@expo/vector-icons/Octicons';
import type { ComponentProps } from 'react';

/** Signs that screen readers pass over: what holds them has a label. */

export const Icon = (props: Omit<ComponentProps<typeof FontAwesome6>, 'solid'>) => (
  <FontAwesome6 solid aria-hidden {...props} />
);

export const Octicon = (props: ComponentProps<typeof Octicons>) => <Octicons aria-hidden {...props} />;
