import { useTheme } from '@sylva/data-access';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Heading, type HeadingType, type HeadingVariant } from '../atoms/heading';
import { Icon } from '../atoms/icon';
import { SyTrans } from '../atoms/sy-trans';
import { Text } from '../atoms/text';
import { TooltipPopover } from './tooltip-popover';
import { useSpareWidth } from './use-spare-width';

/** Light letters, as the bubble is dark. */
const TAGS = {
  p: <Text type="tabText" variant="light" />,
  bold: <Text type="tabTextSelected" variant="light" />,
};

interface Props {
  title: string;
  /** Replaces the heading level that belongs to `type`. */
  'aria-level'?: number;
  type?: HeadingType;
  variant?: HeadingVariant;
  toolTipContent: string;
  /** Of the bubble. */
  width: number;
  height: number;
  style?: StyleProp<ViewStyle>;
}

export function HeadingWithTooltip({
  title,
  'aria-level': level,
  type = 'h2',
  variant,
  toolTipContent,
  width,
  height,
  style,
}: Props) {
  const { t } = useTranslation();
  const { tooltip, header } = useTheme().colors;
  const [spare, measured] = useSpareWidth();
  return (
    <View style={[own.row, style]}>
      {/* The `key` makes browsers measure a new title. */}
      <Heading
        key={title}
        type={type}
        variant={variant}
        {...(level && { 'aria-level': level })}
        {...measured}
        style={own.title}
      >
        {title}
      </Heading>
      <View style={{ left: -spare }}>
        <TooltipPopover
          label={t('controls.explain')}
          width={width}
          height={height}
          color={tooltip}
          content={
            <Text type="tabText" style={{ color: header }}>
              <SyTrans i18nKey={toolTipContent} components={TAGS} />
            </Text>
          }
        >
          <Icon name="question" size={20} color={tooltip} style={[own.sign, variant && own.beside]} />
        </TooltipPopover>
      </View>
    </View>
  );
}

const own = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  // Long words break, or they would push the icon off the screen.
  title: { flexShrink: 1, minWidth: 0 },
  sign: { marginLeft: 8 },
  // The same padding as the heading has, to keep the icon in line with the text.
  beside: { marginTop: 4, marginBottom: 16 },
});
