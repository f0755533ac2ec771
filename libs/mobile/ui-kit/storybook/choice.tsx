/*
 * Draws a row of options of which one can be chosen, as a radio group for screen readers. It keeps
 * no state: a press reports the option, and the mark moves when the caller passes a new `chosen`.
 */
import { color } from '@sylva/ui-kit/tokens';
import { StyleSheet, View } from 'react-native';
import { Tappable } from '../atoms/tappable';
import { Text } from '../atoms/text';

interface Props<Option extends string> {
  label: string;
  /**
   * Each option is its own text and key, so they have to differ.
   */
  options: readonly Option[];
  /**
   * Compared with `===`; a value that is not among the options leaves them all unmarked.
   */
  chosen: unknown;
  onChoose: (option: Option) => void;
}

export const Choice = <Option extends string>({ label, options, chosen, onChoose }: Props<Option>) => (
  <View role="radiogroup" aria-label={label} style={own.row}>
    {options.map((option) => (
      <Tappable
        key={option}
        role="radio"
        aria-checked={option === chosen}
        onPress={() => onChoose(option)}
        style={[own.option, option === chosen && own.chosen]}
      >
        <Text type="caption">{option}</Text>
      </Tappable>
    ))}
  </View>
);

const own = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  option: {
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: color.border,
  },
  chosen: { borderColor: color.text_active },
});
