/*
 * Lets a developer look through the stories of the kit, all on one page, or one at a time from a
 * list. The story files become sorted pages once, when the module loads. `shown` then decides
 * which of the three views appears, and the chosen theme reaches all of them through the context.
 */
import { ThemeContext, themeOf } from '@sylva/data-access';
import { atoms, color } from '@sylva/ui-kit/tokens';
import { useEffect, useRef, useState } from 'react';
import { Keyboard, type ScrollView as PlainScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { pictures } from '../assets';
import { Heading } from '../atoms/heading';
import { ScrollView } from '../atoms/scroll-view';
import { BackButton } from '../molecules/back-button';
import { MenuItem } from '../molecules/menu-item';
import { Choice } from './choice';
import { IsAmongOthers } from './decorators';
import { BACKGROUNDS, pagesOf, type StoryPage } from './story';
import { storyFiles } from './story-files';
import { StoryView } from './story-view';

const PAGES = pagesOf(storyFiles);
/**
 * Ids for `themeOf`, and also the texts of the choice.
 */
const THEMES = ['default', 'quenda'];

export default function StoryBrowser() {
  // Kept up here, so the theme stays the same from one story to the next.
  const [theme, setTheme] = useState('default');
  /** One story, or all on one page. Undefined shows the list of stories. */
  const [shown, setShown] = useState<StoryPage | 'all' | undefined>('all');

  // The back button leads to the list from either of the other views, and is absent on the list
  // itself. The key on `StoryView` ties its changed args and logged actions to one story.
  return (
    <ThemeContext value={themeOf({ theme: { id: theme } })}>
      <SafeAreaView style={own.screen}>
        <View style={own.bar}>
          {shown && <BackButton onPress={() => setShown(undefined)} />}
          <Heading type="h4">{typeof shown === 'object' ? shown.title : 'The kit'}</Heading>
          <Choice label="Theme" options={THEMES} chosen={theme} onChoose={setTheme} />
        </View>
        {typeof shown === 'object' && <StoryView key={shown.title} page={shown} />}
        {shown === 'all' && <AllStories />}
        {!shown && (
          <ScrollView noPadding contentContainerStyle={atoms.px4}>
            <MenuItem
              icon={pictures.seedling}
              title="All on one page"
              hasDivider
              onPress={() => setShown('all')}
            />
            {PAGES.map((page) => (
              <MenuItem
                key={page.title}
                icon={pictures.seedling}
                title={page.title}
                onPress={() => setShown(page)}
              />
            ))}
          </ScrollView>
        )}
      </SafeAreaView>
    </ThemeContext>
  );
}

/**
 * Draws each story with its plain args, without the controls and the logging of `StoryView`.
 */
function AllStories() {
  const page = useRef<PlainScrollView>(null);
  // Effects of children run before those of their parent, so a field that takes the focus in an
  // effect has done so by now.
  useEffect(() => {
    // Some stories focus a text field, and the page would begin there.
    Keyboard.dismiss();
    // Without animation, the page does not visibly travel up from a focused field.
    page.current?.scrollTo({ y: 0, animated: false });
  }, []);
  // The context makes the stories drop their own scroll views, which would otherwise be nested in
  // this one.
  return (
    <IsAmongOthers value>
      <ScrollView ref={page} noPadding>
        {PAGES.map(({ title, args = {}, background = 'white', draw }) => (
          <View key={title} style={[own.story, { backgroundColor: BACKGROUNDS[background] }]}>
            <Heading type="h2" variant="alt">
              {title}
            </Heading>
            {draw(args)}
          </View>
        ))}
      </ScrollView>
    </IsAmongOthers>
  );
}

const own = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.card },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
    borderBottomWidth: 1,
    borderColor: color.border,
  },
  story: { paddingHorizontal: 16, paddingVertical: 24 },
});
