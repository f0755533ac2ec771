import { customerIdState, deepDiveItems, useChallenge, useReading } from '@sylva/data-access';
import { Awaited } from '@sylva/ui-kit';
import { useAtomValue } from 'jotai';
import { StyleSheet, View } from 'react-native';
import { DeepDiveCard } from './deep-dive-card';

interface Props {
  /** The habit that the challenge is about, not the id of its record. */
  challengeId: string;
}

/** All that there is to learn about a challenge. */
export function DeepDiveCards({ challengeId }: Props) {
  const challenge = useChallenge(challengeId);
  const customerId = useAtomValue(customerIdState);
  const read = useReading();
  const items = challenge.data ? deepDiveItems(challenge.data, customerId) : [];
  return (
    <View style={own.cards}>
      <Awaited query={challenge} />
      {items.map((item) => (
        <DeepDiveCard key={item.contentId} item={item} onPress={() => read(item)} />
      ))}
    </View>
  );
}

const own = StyleSheet.create({ cards: { gap: 24 } });
