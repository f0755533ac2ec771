/*
 * Draws the sheet on which an amount is chosen and spent. The balance, the project's cost and the
 * slider's value go through `spendingOf`, which yields the amount to show and the action of the
 * main button. That action plants through `usePlanting` or opens the screen for buying or for too
 * few seedlings. The balance is held back in local state while a planting is under way, so that
 * the figures don't jump before the sheet closes.
 */
import { useNavigation, useNavigationState, useRoute } from '@react-navigation/native';
import { availableSeedlingsState, costOf, useProjectProvider } from '@sylva/data-access';
import { ScreenName } from '@sylva/navigation';
import { isHabitat, type ProjectId } from '@sylva/types';
import {
  Button,
  ButtonRow,
  type ButtonState,
  Heading,
  outOfReach,
  ScrollView,
  SectionedSlider,
  SySlider,
  useFetchedAhead,
} from '@sylva/ui-kit';
import { bottomSheetWrapper, readingWidth, sLayout } from '@sylva/ui-kit/tokens';
import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useForestText } from '../use-forest-text';
import { celebratedPicture } from './celebrated-picture';
import { SpentAmount } from './spent-amount';
import { spendingOf } from './spending';
import { TooFewSeedlings } from './too-few-seedlings';
import { usePlanting } from './use-planting';

/** Chooses how many seedlings to spend on a project, and spends them. */
export function PlantingForm({ project }: { project: ProjectId }) {
  const { t } = useTranslation('forest');
  const text = useForestText();
  const { navigate } = useNavigation();
  // On top of the project's own page, the button to learn more would lead back to the page just
  // below, so the planting button then stands alone.
  const isFromProject = useIsAbove(ScreenName.project);
  const { data: provider } = useProjectProvider('project-provider');
  const { plant, isPlanting } = usePlanting(project);
  const balance = useAtomValue(availableSeedlingsState);
  const [available, setAvailable] = useState(balance);
  // The new balance arrives before the planting is done. Until then, the form keeps showing the old one.
  if (!isPlanting && available !== balance) setAvailable(balance);
  // Undefined until the slider is set, which makes `spendingOf` start from the whole balance. A
  // chosen 0 is a value of its own and stays 0.
  const [chosen, choose] = useState<number>();
  useFetchedAhead(celebratedPicture(project));

  const cost = costOf(project, provider);
  // Only an explicit `false` rules out buying. An unloaded provider counts as for sale.
  const isForSale = provider?.attributes.buy_option !== false;
  // With 25 seedlings, a cost of 10 and nothing chosen, the amount is 20 and the action is to
  // plant. With 7, the amount is 0 and the warning names 3 as missing.
  const { amount, isShort, action, isPossible } = spendingOf({ project, available, cost, chosen, isForSale });

  // `plant` takes seedlings, not trees, and needs the cost to work out the trees for the modal.
  const act = {
    plant: () => plant(amount, cost),
    buy: () => navigate(ScreenName.buySeedlings, { project }),
    earn: () => navigate(ScreenName.notEnoughSeedlings, { project }),
  }[action];
  // The price is unknown until the provider is loaded.
  const state: ButtonState = isPlanting ? 'active' : isPossible && provider ? 'enabled' : 'disabled';
  const label = isHabitat(project) ? t('plant-trees.cta-restore') : t('plant-trees.cta-plant');
  const button = { state, onPress: act, children: action === 'buy' ? t('plant-trees.cta-buy') : label };
  // Where single seedlings can be spent, the slider starts at 1. With an empty balance its minimum
  // drops to 0, so that it doesn't exceed the maximum.
  const slider = { initialValue: amount, onSet: choose };

  return (
    <View style={own.sheet}>
      <ScrollView
        isBottomSheet
        noPadding
        edges={[]}
        contentContainerStyle={[bottomSheetWrapper, own.content]}
      >
        <Heading type="h2" variant="alt" style={own.heading}>
          {text(`plant-trees.heading-${project.toLowerCase()}`)}
        </Heading>
        <SpentAmount project={project} amount={amount} cost={cost} />
        {/* The slider keeps its own value. The `key` resets it when the balance or the cost changes. */}
        <View key={`${available} ${cost}`} {...outOfReach(isPlanting)}>
          {cost > 1 ? (
            <SectionedSlider {...slider} min={0} availableSeedlings={available} cost={cost} />
          ) : (
            <SySlider {...slider} min={Math.min(available, 1)} max={available} />
          )}
        </View>
        {isShort && <TooFewSeedlings project={project} cost={cost} missing={cost - available} />}
      </ScrollView>
      {isFromProject ? (
        <Button {...button} size="medium" style={[sLayout.minWidth43, own.alone]} />
      ) : (
        <ButtonRow style={own.buttons}>
          {(equal) => (
            <>
              <Button
                {...equal}
                type="secondary"
                onPress={() => navigate(ScreenName.project, { id: project })}
              >
                {t('plant-trees.cta-learn-more-button')}
              </Button>
              <Button {...equal} {...button} />
            </>
          )}
        </ButtonRow>
      )}
    </View>
  );
}

/** Whether the sheet right below this one has that name. */
function useIsAbove(name: ScreenName) {
  // Looks this sheet up by its key, as it need not be the topmost route. If it is the first route,
  // there is nothing at index -1 and the answer is false. Returning a boolean keeps other
  // navigation changes from drawing the form again.
  const { key } = useRoute();
  return useNavigationState(
    ({ routes }) => routes[routes.findIndex((route) => route.key === key) - 1]?.name === name,
  );
}

const own = StyleSheet.create({
  sheet: { ...readingWidth, flex: 1 },
  // Only this part scrolls. The buttons below it always stay visible.
  content: { justifyContent: 'space-between', gap: 8, paddingBottom: 24 },
  heading: { paddingBottom: 0, textAlign: 'center' },
  buttons: { paddingHorizontal: 16, paddingBottom: 16 },
  alone: { marginTop: 0, marginBottom: 16 },
});
