import { BottomSheetModalProvider, useBottomSheetModalInternal } from '@gorhom/bottom-sheet';
import { type ReactNode, useLayoutEffect } from 'react';

interface Props {
  children: ReactNode;
}

/**
 * In a browser the library has all hosts share the measures that they begin with. A hidden tab would leave the sheets of
 * all others no room.
 */
function OwnMeasures({ children }: Props) {
  const { containerLayoutState } = useBottomSheetModalInternal();
  useLayoutEffect(() => containerLayoutState.set((shared) => ({ ...shared })), [containerLayoutState]);
  return children;
}

/** Holds the sheets that its children open. */
export const SheetHost = ({ children }: Props) => (
  <BottomSheetModalProvider>
    <OwnMeasures>{children}</OwnMeasures>
  </BottomSheetModalProvider>
);
