import type { Namespace, TFunction } from 'i18next';
import { useTranslation } from 'react-i18next';
import { type StyleProp, Text as NativeText, type TextStyle } from 'react-native';
import { linkTo } from './link-to';
import { richText, type Tags } from './rich-text';
import { Text } from './text';

const TAGS: Tags = {
  p: <Text type="p" />,
  bold: <Text type="p" variant="bold" />,
  br: '\n',
  nbsp: '\u00a0',
};

export interface TransProps {
  /** The key of a text, or the text itself. */
  i18nKey: string;
  /** The `t` of a screen's own namespace. Without it, only the shared texts are searched. */
  t?: TFunction<Namespace>;
  /** Shown when no text has the key. */
  defaults?: string;
  count?: number;
  /** Shown as they are, also when they look like tags. */
  values?: Record<string, unknown>;
  /** Tags that open a page, each with its address. */
  links?: Record<string, string>;
  components?: Tags;
  /** Of the links. */
  style?: StyleProp<TextStyle>;
}

/** A translated text with its tags drawn. Its font and colour come from the text component around it. */
export function SyTrans({
  i18nKey,
  t,
  defaults = i18nKey,
  values,
  count = values?.count as number | undefined,
  links = {},
  components,
  style,
}: TransProps) {
  const { t: lookUpShared, i18n } = useTranslation();
  const text = (t ?? lookUpShared)(i18nKey, { count, defaultValue: defaults, skipInterpolation: true })
    // Of two blanks around a closing tag, one is enough.
    .replace(/ (<\/\w+> )/g, '$1');
  const all = { ...values, count };
  const fill = (part: string) =>
    i18n.services.interpolator.interpolate(part, all, i18n.language, all as object);

  const linkTags = Object.entries(links).map(([name, address]) => [
    name,
    <Text key={name} type="link" style={style} {...linkTo(address)} />,
  ]);
  return (
    <NativeText>
      {richText(text, { ...TAGS, ...Object.fromEntries(linkTags), ...components }, fill)}
    </NativeText>
  );
}
