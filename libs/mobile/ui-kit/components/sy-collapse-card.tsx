/*
 * Shows a title that opens to a text and a numbered list of sources. The card and the title inside
 * it are both tappable and share `toggle`, which flips `isOpen` and then calls `onPress`. The text
 * and the sources are drawn only while the card is open.
 */
import { useTheme } from '@sylva/data-access';
import { atoms } from '@sylva/ui-kit/tokens';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Icon } from '../atoms/icon';
import { linkTo } from '../atoms/link-to';
import { SyTrans } from '../atoms/sy-trans';
import { Tappable } from '../atoms/tappable';
import { Text } from '../atoms/text';

interface Props {
  /** Means the opposite of its name: with true, the card is open at first. */
  collapsed?: boolean;
  title: string;
  /** The key of a text, or the text itself. */
  text?: string;
  /** Addresses of sources. */
  links?: Record<string, string> | string[];
  onPress?: () => void;
}

/** A question that opens to its answer. */
export function SyCollapseCard({ collapsed = false, title, text, links, onPress }: Props) {
  const { backgroundColor, collapsibleCardBorder, caret } = useTheme().colors;
  // Read only at the first render, so a later change of `collapsed` neither opens nor closes the
  // card.
  const [isOpen, setOpen] = useState(collapsed);
  // Set by presses on the title, but used in the style of the card, so that all of it fades and
  // not the title alone.
  const [isHeld, setHeld] = useState(false);
  const toggle = () => {
    setOpen(!isOpen);
    // Called on closing as well as on opening, without telling which.
    onPress?.();
  };
  return (
    <Tappable
      // Screen readers press the title instead. If the whole card were one button, they could not reach the sources.
      accessible={false}
      tabIndex={-1}
      role="none"
      onPress={toggle}
      style={[own.card, { backgroundColor, borderColor: collapsibleCardBorder }, isHeld && atoms.opacity50]}
    >
      <Tappable
        aria-expanded={isOpen}
        held={1}
        onPress={toggle}
        onPressIn={() => setHeld(true)}
        onPressOut={() => setHeld(false)}
        style={own.header}
      >
        <Text type="p" style={own.title}>
          {title}
        </Text>
        <Icon name={isOpen ? 'caret-up' : 'caret-down'} size={24} color={caret} />
      </Tappable>
      {isOpen && !!text && (
        <Text type="p" style={own.text}>
          <SyTrans i18nKey={text} />
        </Text>
      )}
      {isOpen &&
        Object.values(links ?? {}).map((address, index) => (
          <Source key={`${index} ${address}`} number={index + 1} address={address} />
        ))}
    </Tappable>
  );
}

/**
 * One source, numbered from 1. Of a record of links, only the values get here. Its key joins index
 * and address, so the same address twice gives "0 a" and "1 a", which do not clash.
 */
function Source({ number, address }: { number: number; address: string }) {
  const { faqLink } = useTheme().colors;
  return (
    <Tappable {...linkTo(address)} style={own.source}>
      <Text type="p" style={own.number}>
        {number}
      </Text>
      <Text type="link" style={[own.address, { color: faqLink }]}>
        {address}
      </Text>
    </Tappable>
  );
}

/**
 * The card centres its children, so header, text and sources each need `stretch` to span its
 * width.
 */
const own = StyleSheet.create({
  card: { alignItems: 'center', marginBottom: 12, padding: 16, borderWidth: 1, borderRadius: 12 },
  header: { flexDirection: 'row', alignSelf: 'stretch' },
  title: { flex: 1, marginRight: 12, paddingBottom: 0 },
  text: { alignSelf: 'stretch', marginVertical: 24 },
  source: { flexDirection: 'row', alignSelf: 'stretch', marginBottom: 24 },
  number: { fontSize: 10 },
  address: { flexShrink: 1, marginLeft: 8 },
});
