import { BottomSheetModal, type BottomSheetModalProps } from '@gorhom/bottom-sheet';
import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type NavigationProp,
  type ParamListBase,
  type StackActionHelpers,
  type StackNavigationState,
  StackActions,
  StackRouter,
  type StackRouterOptions,
  type TypedNavigator,
  useNavigationBuilder,
} from '@react-navigation/native';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { outOfReach } from '../../atoms/out-of-reach';
import { SheetGrip } from './sheet-grip';
import { SheetHost } from './sheet-host';
import { sheetOptions } from './sheet-options';
import { VisiblePart } from './visible-part';

export type SheetOptions = Partial<Omit<BottomSheetModalProps, 'children' | 'onChange' | 'onDismiss'>>;

type State = StackNavigationState<ParamListBase>;
type Events = Record<string, never>;

/** Closes only the sheet that `navigation` belongs to, even if others lie over it. */
export const closeSheet = (navigation: Pick<NavigationProp<ParamListBase>, 'dispatch'>) =>
  navigation.dispatch(({ key }) => ({ ...StackActions.pop(), target: key }));

interface SheetProps extends SheetOptions {
  /** A new object after each navigation to the sheet, and after each change of tabs inside it. */
  route: State['routes'][number];
  /** Whether another sheet lies over this one, which then hides, and later returns to where it was. */
  isCovered: boolean;
  /** Called when the sheet starts or stops dimming the screen below. */
  onDim: (isDimming: boolean) => void;
  /** Called when the user has dragged the sheet away. */
  close: () => void;
  children: ReactNode;
}

function Sheet({
  route,
  index = 0,
  isCovered,
  onDim,
  close,
  children,
  handleComponent: Handle = sheetOptions.handleComponent,
  ...options
}: SheetProps) {
  const sheet = useRef<BottomSheetModal>(null);
  const isThere = useRef(true);
  // `now` is the snap point where the sheet rests. The user can move it. Navigating to the sheet resets it.
  const [place, setPlace] = useState({ route, asked: index, now: index });
  if (route !== place.route || index !== place.asked) {
    const isTabChange = route.state !== place.route.state;
    setPlace({ route, asked: index, now: isTabChange ? place.now : index });
  }

  // With several snap points, the lowest one shows only the handle.
  const canLower = Array.isArray(options.snapPoints) && options.snapPoints.length > 1;
  const isLowered = canLower && place.now === 0;
  const isDimming = !!options.backdropComponent && !isLowered && !isCovered;
  const goal = isCovered && canLower ? 0 : place.now;
  // While a sheet rises for the first time, the library ignores a new `index`. So the new one has to wait.
  const [firstGoal, setFirstGoal] = useState<number | undefined>(goal);

  useEffect(() => {
    isThere.current = true;
    sheet.current?.present();
    return () => void (isThere.current = false);
  }, []);
  const covered = useRef(isCovered);
  useEffect(() => void (covered.current = isCovered), [isCovered]);
  useEffect(() => {
    if (!isDimming) return;
    onDim(true);
    return () => onDim(false);
  }, [onDim, isDimming]);

  return (
    <BottomSheetModal
      {...sheetOptions}
      {...options}
      ref={sheet}
      // With any other value the library hides this sheet for the next one, and may not bring it back.
      stackBehavior="push"
      index={firstGoal ?? goal}
      onChange={(now) => {
        setFirstGoal(undefined);
        if (now < 0) return;
        // Here `isCovered` tells how it was when this move began.
        if (!isCovered) setPlace((before) => ({ ...before, now }));
        // A sheet that is uncovered before it has begun to sink still sinks. So it has to be raised again.
        else if (!covered.current) sheet.current?.snapToIndex(place.now);
      }}
      onDismiss={() => isThere.current && close()}
      handleComponent={(props) => (
        <View {...outOfReach(isCovered)}>
          {Handle && <Handle {...props} />}
          {(isLowered || isDimming) && (
            <SheetGrip
              action={isLowered ? 'open' : 'close'}
              onPress={() => sheet.current?.snapToIndex(isLowered ? 1 : 0)}
            />
          )}
        </View>
      )}
    >
      <View {...outOfReach(isLowered || isCovered)} style={own.content}>
        <VisiblePart>{children}</VisiblePart>
      </View>
    </BottomSheetModal>
  );
}

/**
 * Shows its first route as a screen, and the others as sheets over it, of which only the last is in sight. The sheets
 * stay inside the navigator, so that the tab bar and screens that open later lie above them.
 */
function BottomSheetNavigator(
  props: DefaultNavigatorOptions<
    ParamListBase,
    string | undefined,
    State,
    SheetOptions,
    Events,
    NavigationProp<ParamListBase>
  >,
) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder<
    State,
    StackRouterOptions,
    StackActionHelpers<ParamListBase>,
    SheetOptions,
    Events
  >(StackRouter, props);
  const [screen, ...sheets] = state.routes;
  const [isDimmed, setDimmed] = useState(false);

  return (
    <NavigationContent>
      <View {...outOfReach(isDimmed)} style={own.content}>
        {descriptors[screen!.key]!.render()}
      </View>
      <SheetHost>
        {sheets.map((route) => {
          const { options, navigation, render } = descriptors[route.key]!;
          return (
            <Sheet
              key={route.key}
              {...options}
              route={route}
              isCovered={route !== sheets.at(-1)}
              onDim={setDimmed}
              close={() => closeSheet(navigation)}
            >
              {render()}
            </Sheet>
          );
        })}
      </SheetHost>
    </NavigationContent>
  );
}

export const createBottomSheetNavigator = <
  Routes extends ParamListBase,
  NavigatorID extends string | undefined = undefined,
>(): TypedNavigator<
  {
    ParamList: Routes;
    NavigatorID: NavigatorID;
    State: StackNavigationState<Routes>;
    ScreenOptions: SheetOptions;
    EventMap: Events;
    NavigationList: {
      [Name in keyof Routes]: NavigationProp<
        Routes,
        Name,
        NavigatorID,
        StackNavigationState<Routes>,
        SheetOptions,
        Events
      > &
        StackActionHelpers<Routes>;
    };
    Navigator: typeof BottomSheetNavigator;
  },
  undefined
> => createNavigatorFactory(BottomSheetNavigator)();

const own = StyleSheet.create({
  content: { flex: 1 },
});
