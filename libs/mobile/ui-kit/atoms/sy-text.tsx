import { palette, TextAlign, textStyles, TextType, TextTypeContext } from '@sylva/ui-kit/tokens';
import type { TextProps } from 'react-native';
import Animated from 'react-native-reanimated';
import { PlainText } from './plain-text';
import { SyTrans, type TransProps } from './sy-trans';

interface Props
  extends TextProps, Partial<Pick<TransProps, 'i18nKey' | 'defaults' | 'count' | 'values' | 'links'>> {
  type?: TextType;
  color?: string;
  align?: TextAlign;
  /** Takes animated styles. */
  animated?: boolean;
  /** Further props for the `SyTrans` that draws `i18nKey`. */
  trans?: Partial<TransProps>;
}

/** The text of older components, with types and alignments from the tokens. New screens take `Text`. */
export function SyText({
  type = TextType.body,
  color,
  align = TextAlign.left,
  style,
  animated,
  i18nKey,
  defaults,
  count,
  values,
  links,
  trans,
  children,
  ...props
}: Props) {
  const Element = animated ? Animated.Text : PlainText;
  const kind = textStyles[type];
  const own = 'color' in kind ? kind.color : palette.primaryDarkGrey;
  return (
    <TextTypeContext value={type}>
      <Element
        {...props}
        style={[
          kind.defaultStyle,
          { color: color ?? own, fontFamily: kind.fontFamily, textAlign: align },
          style,
        ]}
      >
        {i18nKey ? <SyTrans {...{ i18nKey, defaults, count, values, links }} {...trans} /> : children}
      </Element>
    </TextTypeContext>
  );
}
