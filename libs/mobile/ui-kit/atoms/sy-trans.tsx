import type { TFunction } from 'i18next';
import { useTranslation } from 'react-i18next';
import { type StyleProp, Text as PlainText, type TextStyle } from 'react-native';
import { openAddress } from './open-address';
import { richText, type Tags } from './rich-text';
import { Text } from './text';

const TAGS: Tags = {
  p: <Text type="p" />,
  bold: <Text type="p" variant="bold" />,
  br: '\n',
  nbsp: '\u00a0',
};

export interface TransProps {
  /** A text's key, or a ready text. */
  i18nKey: string;
  /** Looks in its own namespace. */
  t?: TFunction<never>;
  /** Shown when no text has the key. */
  defaults?: string;
  count?: number;
  /** Shown as they are, also when they look like tags. */
  values?: Record<string, unknown>;
  /** Tags that open a page. */
  links?: Record<string, string>;
  components?: Tags;
  /** Of the links. */
  style?: StyleProp<TextStyle>;
}

/** A text of the catalogue with its tags drawn. What is around it gives it its looks. */
export function SyTrans({
  i18nKey,
  t,
  defaults = i18nKey,
  count,
  values,
  links = {},
  components,
  style,
}: TransProps) {
  const { t: lookUp, i18n } = useTranslation();
  const text = (t ?? lookUp)(i18nKey, { count, defaultValue: defaults, skipInterpolation: true });
  const fill = (part: string) =>
    i18n.services.interpolator.interpolate(part, { ...values, count }, i18n.language, {});

  const linkTags = Object.entries(links).map(([name, address]) => [
    name,
    <Text key={name} type="link" role="link" style={style} onPress={() => openAddress(address)} />,
  ]);
  return (
    <PlainText>{richText(text, { ...TAGS, ...Object.fromEntries(linkTags), ...components }, fill)}</PlainText>
  );
}
