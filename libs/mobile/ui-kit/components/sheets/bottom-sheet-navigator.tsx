import type BottomSheet from '@gorhom/bottom-sheet';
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
import { DrawnLater } from '../drawn-later';
import { Sheet, type SheetOptions } from './sheet';
import { SheetGrip } from './sheet-grip';
import { SheetHost } from './sheet-host';
import { sheetOptions } from './sheet-options';
import { SheetStack } from './sheet-stack';
import { VisiblePart } from './visible-part';

type State = StackNavigationState<ParamListBase>;
type Events = Record<string, never>;

/** Closes only the sheet that `navigation` belongs to, even if others lie over it. */
export const closeSheet = (navigation: Pick<NavigationProp<ParamListBase>, 'dispatch'>) =>
  navigation.dispatch(({ key }) => ({ ...StackActions.pop(), target: key }));

interface SheetProps extends SheetOptions {
  /** A new object after each navigation to the sheet, and after each change of tabs inside it. */
  route: State['routes'][number];
  /** Whether this is the uppermost open sheet. The others are out of sight, but return to where they were. */
  isInSight: boolean;
  /** Called when the sheet starts or stops dimming or hiding the screen below. */
  onCover: (isCovering: boolean) => void;
  children: ReactNode;
}

function RouteSheet({ route, index = 0, isInSight, onCover, children, ...options }: SheetProps) {
  const { handleComponent: Handle = sheetOptions.handleComponent } = options;
  const sheet = useRef<BottomSheet>(null);
  // `now` is the snap point where the sheet rests. The user can move it. Navigating to the sheet resets it.
  const [place, setPlace] = useState({ route, asked: index, now: index });
  if (route !== place.route || index !== place.asked) {
    const isTabChange = route.state !== place.route.state;
    setPlace({ route, asked: index, now: isTabChange ? place.now : index });
  }

  const { snapPoints = [] } = options;
  // With several snap points, the lowest one shows only the handle.
  const isLowered = snapPoints.length > 1 && place.now === 0;
  const isDimming = !!options.backdropComponent && !isLowered;
  const isCovering = isInSight && (isDimming || snapPoints[place.now] === '100%');
  useEffect(() => {
    if (!isCovering) return;
    onCover(true);
    return () => onCover(false);
  }, [onCover, isCovering]);

  return (
    <Sheet
      {...options}
      ref={sheet}
      isInSight={isInSight}
      index={place.now}
      onChange={(now) => setPlace((before) => ({ ...before, now }))}
      handleComponent={(props) => (
        <View>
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
      <View {...outOfReach(isLowered)} style={own.content}>
        <VisiblePart>{children}</VisiblePart>
      </View>
    </Sheet>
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
  const [isCovered, setCovered] = useState(false);

  return (
    <NavigationContent>
      <View {...outOfReach(isCovered)} style={own.content}>
        {descriptors[screen!.key]!.render()}
      </View>
      <DrawnLater>
        <SheetHost>
          <SheetStack>
            {sheets.map((route) => {
              const { options, render } = descriptors[route.key]!;
              return (
                <RouteSheet
                  key={route.key}
                  {...options}
                  route={route}
                  isInSight={route === sheets.at(-1)}
                  onCover={setCovered}
                >
                  {render()}
                </RouteSheet>
              );
            })}
          </SheetStack>
        </SheetHost>
      </DrawnLater>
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
