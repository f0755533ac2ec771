/*
 * Shows the raw colours as swatches, each listing the names in `color` that share its value, and
 * writes the same links out as text notes. Both go through `usersOf`, which finds names by value
 * and not by reference. The swatches are worked out on each render, the notes once while the
 * module loads.
 */
import { StyleSheet, View } from 'react-native';
import { SyText } from '../atoms/sy-text';
import { withScrollView } from '../storybook/decorators';
import { type Description, readable, type Story } from '../storybook/story';
import { atoms } from './atoms';
import { color } from './color';
import { colorPalette } from './color-palette';

/**
 * Seven users show as six names and an ellipsis; six show in full.
 */
const MOST_NAMES = 6;
/**
 * `quenda` nests its colours one level deeper, so its entries are objects where a swatch needs a
 * string.
 */
const { quenda: _, ...groups } = colorPalette;

/**
 * Compares exact strings: '#fff' does not match '#ffffff', nor do capitals match small letters.
 */
const usersOf = (value: string) =>
  Object.entries(color)
    .filter(([, used]) => used === value)
    .map(([name]) => name);

/** Whether white letters read well on it. */
function isDark(value: string) {
  // Reads pairs of hex digits, so a colour needs the long form. The fourth pair of an eight-digit
  // colour, its opacity, is ignored.
  const [red = 0, green = 0, blue = 0] = value.match(/[\da-f]{2}/gi)!.map((part) => parseInt(part, 16));
  // Weighted brightness from 0 to 255. '#0290c9' is 2, 144, 201 and gives about 108, so it counts
  // as dark.
  return (299 * red + 587 * green + 114 * blue) / 1000 < 128;
}

function Swatch({ name, value }: { name: string; value: string }) {
  const users = usersOf(value);
  const shown = users.length > MOST_NAMES ? [...users.slice(0, MOST_NAMES), '…'] : users;
  return (
    <View style={style.cell}>
      <SyText type="label" numberOfLines={1} style={style.name}>
        {readable(name)}
      </SyText>
      <View style={[style.swatch, { backgroundColor: value }]}>
        {shown.map((user) => (
          <SyText key={user} type="label" numberOfLines={1} color={isDark(value) ? 'white' : undefined}>
            {user}
          </SyText>
        ))}
      </View>
    </View>
  );
}

const PaletteView = () =>
  Object.entries(groups).map(([group, colors]) => (
    <View key={group}>
      <SyText type="h4Title" style={style.group}>
        #{readable(group)}
      </SyText>
      <View style={[atoms.row, atoms.wrap]}>
        {Object.entries(colors).map(([name, value]) => (
          <Swatch key={name} name={name} value={value} />
        ))}
      </View>
    </View>
  ));

/**
 * Colours without a user get no note, though they still get a swatch.
 */
const notes = Object.entries(groups)
  .flatMap(([group, colors]) => Object.entries(colors).map(([name, value]) => ({ group, name, value })))
  .filter(({ value }) => usersOf(value).length)
  .map(
    ({ group, name, value }) =>
      `## #${readable(group)} ${readable(name)}\n${value}\n${usersOf(value)
        .map((user) => `- ${readable(user)}`)
        .join('\n')}`,
  );

export default { component: PaletteView, decorators: [withScrollView()] } satisfies Description;

export const ColorPalette: Story = { notes: ['# Color Usage', ...notes].join('\n') };

/**
 * May stand below the components because they read it while rendering, after the module has
 * loaded.
 */
const style = StyleSheet.create({
  group: { marginBottom: 4 },
  cell: { width: 112, marginRight: 4, marginBottom: 16 },
  name: { marginBottom: 2 },
  swatch: {
    aspectRatio: 1,
    overflow: 'hidden',
    padding: 8,
    borderWidth: 2,
    borderRadius: 8,
    borderColor: colorPalette.primary.mercuryGrey,
  },
});
