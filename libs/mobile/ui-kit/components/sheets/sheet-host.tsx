import { BottomSheetModalProvider, useBottomSheetModalInternal } from '@gorhom/bottom-sheet';
import { type ReactNode, useLayoutEffect } from 'react';

interface Props {
  children: ReactNode;
}

/**
 * Gives each host its own measures. In a browser the library lets all hosts change the same object, and a host in a
 * hidden tab, which has no height, would leave the sheets of all others no room.
 */
function OwnMeasures({ children }: Props) {
  const { containerLayoutState } = useBottomSheetModalInternal();
  useLayoutEffect(() => containerLayoutState.set((shared) => ({ ...shared })), [containerLayoutState]);
  return children;
}

/** Measures the room for the sheets inside it. */
export const SheetHost = ({ children }: Props) => (
  <BottomSheetModalProvider>
    <OwnMeasures>{children}</OwnMeasures>
  </BottomSheetModalProvider>
);
