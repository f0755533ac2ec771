/*
 * Provides the decorators that story files put around their components: a scroll view, a list of
 * variants and a route that can close. A decorator gets a function that draws the story, and may
 * call it several times with other args. The scroll view depends on a context, because a story can
 * stand alone or on a page that scrolls already.
 */
import { NavigationContext } from '@react-navigation/native';
import { atoms } from '@sylva/ui-kit/tokens';
import { type ComponentProps, createContext, type ReactNode, use, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScrollView } from '../atoms/scroll-view';
import { SyText } from '../atoms/sy-text';
import { Button } from '../molecules/button';
import { type Args, type Decorator, readable } from './story';

/** Whether a story shows on the page with all others, which scrolls already. */
export const IsAmongOthers = createContext(false);

/**
 * Reads the context in a component of its own. The page of all stories calls `draw` while it
 * renders, above its provider, so a decorator reading the context directly would get false there.
 */
function StoryScroll({ noPadding, contentContainerStyle, ...props }: ComponentProps<typeof ScrollView>) {
  const style = [!noPadding && own.lower, contentContainerStyle];
  // Of the scroll view's props, only the content style and the children apply here.
  if (use(IsAmongOthers)) return <View style={contentContainerStyle}>{props.children}</View>;
  return <ScrollView noPadding={noPadding} contentContainerStyle={style} {...props} />;
}

export const withScrollView =
  (options: ComponentProps<typeof ScrollView> = {}): Decorator =>
  (story) => <StoryScroll {...options}>{story()}</StoryScroll>;

type Variants = Record<string, ReactNode>;

/** Each variant under its name. */
export const StoryVariantWrapper = ({ children, variants }: { children: ReactNode; variants: Variants }) => (
  <>
    {children}
    {Object.keys(variants).length > 0 && (
      <View style={atoms.mt24}>
        <SyText type="h4Title" style={atoms.mb4}>
          Variants
        </SyText>
        {Object.entries(variants).map(([name, variant]) => (
          <View key={name} style={atoms.mb4}>
            <SyText type="label" style={own.label}>
              {readable(name)}
            </SyText>
            {variant}
          </View>
        ))}
      </View>
    )}
  </>
);

/** The story once more for each set of args. */
export const withPermutations =
  (permutations: Args[] = []): Decorator =>
  (story) => (
    <StoryVariantWrapper
      variants={Object.fromEntries(permutations.map((args) => [Object.values(args).join(' '), story(args)]))}
    >
      {story()}
    </StoryVariantWrapper>
  );

/**
 * As a function, `variants` can draw the story again with some args changed; the others stay as
 * they are. As an object, it holds finished elements.
 */
export const withVariants =
  (variants: Variants | ((...story: Parameters<Decorator>) => Variants)): Decorator =>
  (story, context) => (
    <StoryVariantWrapper variants={typeof variants === 'function' ? variants(story, context) : variants}>
      {story()}
    </StoryVariantWrapper>
  );

/**
 * Stands in for a navigator with the two methods below; closing unmounts the children, so "Open"
 * starts them with fresh state.
 */
function Route({ children }: { children: ReactNode }) {
  const [isOpen, setOpen] = useState(true);
  // `addListener` has to return a function, as callers use the result to unsubscribe.
  const navigation = { goBack: () => setOpen(false), addListener: () => () => {} };
  return isOpen ? (
    <NavigationContext value={navigation as never}>
      <View style={own.route}>{children}</View>
    </NavigationContext>
  ) : (
    <Button onPress={() => setOpen(true)}>Open</Button>
  );
}

/** Puts a modal on a route of its own, which it can close. */
export const withRoute: Decorator = (story) => <Route>{story()}</Route>;

/**
 * The margin of -16 cancels the padding of 16 around each story on the common page. The fixed
 * height gives a modal room inside a scroll view, where there is no height to fill.
 */
const own = StyleSheet.create({
  lower: { paddingTop: 96 },
  label: { marginBottom: 2 },
  route: { height: 560, marginHorizontal: -16 },
});
