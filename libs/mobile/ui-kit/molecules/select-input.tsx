/*
 * Draws a field that shows one option and, while open, a scrolling list of radios below it. The
 * caller owns `isOpen` and changes it in answer to `onOpen` and `onChange`, while the component
 * itself remembers what the user chose. A press on an option therefore both tells the caller and
 * updates the field. Nothing here closes the list after a choice, so a caller that wants this does
 * it in `onChange`.
 */
import { themeColors } from '@sylva/ui-kit/tokens';
import { useRef, useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  Platform,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Icon } from '../atoms/icon';
import { Tappable } from '../atoms/tappable';
import { Text } from '../atoms/text';

export interface SelectOption {
  id: string;
  name: string;
  image?: ImageSourcePropType | null;
  /** Lines the name up with the names of options that have a picture. */
  addLeftSpacer?: boolean;
}

interface Props {
  options: SelectOption[];
  /** The option that shows until the user chooses one. */
  initialID?: string;
  onChange: (id: string) => void;
  isOpen: boolean;
  /** Called at each press on the field, and at Escape while the list is open. */
  onOpen: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Read once as the module loads, so that the styles at the end can use it outside a component.
 */
const colors = themeColors.default.selectInput;

/** A drop-down. Its caller opens and closes it. */
export function SelectInput({ options, initialID, onChange, isOpen, onOpen, style }: Props) {
  // Undefined until the first choice. From then on it wins over `initialID`, and only mounting the
  // component anew clears it.
  const [chosen, setChosen] = useState<string>();
  // An id that no option has falls back to the first option, just as no id does. With an empty
  // list this is undefined, hence each `?.` on it.
  const shown = options.find(({ id }) => id === (chosen ?? initialID)) ?? options[0];

  /** The first option names the field, such as "Select Site". */
  const label = [...new Set([options[0]?.name, shown?.name])].join(': ');

  const field = useRef<View>(null);
  /** The list may have the keyboard focus, which would be lost with it. */
  const keepFocus = () => Platform.OS === 'web' && field.current?.focus();

  // The focus moves before `onChange`, in which the caller may close the list and so remove the
  // option that was pressed.
  const choose = (id: string) => {
    keepFocus();
    onChange(id);
    setChosen(id);
  };
  // Escape calls the same handler as a press on the field, so `onOpen` must toggle rather than
  // only open. Without the check of `isOpen`, Escape would open a closed list.
  const pressKey = ({ key }: { key: string }) => {
    if (key !== 'Escape' || !isOpen) return;
    keepFocus();
    onOpen();
  };
  return (
    <View {...(Platform.OS === 'web' && { onKeyDown: pressKey })} style={style}>
      <Tappable
        ref={field}
        role="combobox"
        aria-label={label}
        aria-expanded={isOpen}
        held={0.6}
        onPress={onOpen}
        style={[own.row, own.closed, isOpen && own.open]}
      >
        <Text type="tabTextSelected" style={own.name}>
          {shown?.name}
        </Text>
        <Icon name={isOpen ? 'caret-up' : 'caret-down'} size={16} color={colors.dropDownArrow} />
      </Tappable>
      {isOpen && (
        <View style={own.list}>
          <ScrollView role="radiogroup" nestedScrollEnabled style={own.options}>
            {options.map((option) => (
              <Option
                key={option.id}
                {...option}
                isChosen={option.id === chosen}
                onPress={() => choose(option.id)}
              />
            ))}
          </ScrollView>
        </View>
      )}
    </View>
  );
}

interface OptionProps extends SelectOption {
  /**
   * True only for the user's own choice. An option that shows because of `initialID` stays
   * unchecked.
   */
  isChosen: boolean;
  onPress: () => void;
}

/**
 * The tint is a layer of its own, as its opacity would otherwise fade the name too, and it comes
 * first so that the rest lies on top. The spacer takes the picture's style, 48 wide with a margin
 * of 16. An option needs just one of the two, or its name moves in twice.
 */
const Option = ({ name, image, addLeftSpacer, isChosen, onPress }: OptionProps) => (
  <Tappable role="radio" aria-checked={isChosen} held={0.6} onPress={onPress} style={[own.row, own.option]}>
    {isChosen && <View style={[StyleSheet.absoluteFill, own.chosen]} />}
    {image && <Image source={image} style={own.picture} />}
    {addLeftSpacer && <View style={own.picture} />}
    <Text type={isChosen ? 'tabTextSelected' : 'tabText'} style={own.name}>
      {name}
    </Text>
  </Tappable>
);

/**
 * The least height of a row and the measure of the list, which scrolls beyond 4 * 56 + 8 = 232.
 * Names that wrap make higher rows, so fewer fit.
 */
const ROW = 56;

const own = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: ROW,
    paddingHorizontal: 24,
    paddingVertical: 8,
  },
  // Long words break.
  name: { flexShrink: 1, minWidth: 0 },
  closed: {
    justifyContent: 'space-between',
    gap: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.border,
    backgroundColor: colors.background,
  },
  open: {
    borderColor: colors.borderSelected,
    borderBottomWidth: 0,
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
  },
  list: {
    borderWidth: 1,
    borderColor: colors.borderSelected,
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
    backgroundColor: colors.background,
  },
  // A piece of the fifth option says that there are more.
  options: {
    maxHeight: 4 * ROW + 8,
    overflow: 'hidden',
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
  },
  option: { overflow: 'hidden', borderTopWidth: 0.5, borderBottomWidth: 0.5, borderColor: colors.border },
  chosen: { backgroundColor: colors.backgroundSelected, opacity: 0.05 },
  picture: { width: 48, height: 24, marginRight: 16, resizeMode: 'contain' },
});
