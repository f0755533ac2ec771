/*
 * Asks for display name, site and department, and saves them in a chain. The name is sent on the
 * side, the profile gets the department, and only after that succeeds is the site dealt with. A
 * user without a site joins the chosen one, a user who keeps theirs goes straight on, and a user
 * who picks another is sent to a confirmation first. The two lists share one `open` state, so at
 * most one is unfolded.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import {
  customerIdState,
  customerSitesQuery,
  displayNameState,
  joinTeamMutation,
  keepText,
  mySiteQuery,
  saveText,
  tellFailure,
  UNTIL_KNOWN,
  updateProfile,
  useTellMissing,
  userIdState,
  useTheme,
} from '@sylva/data-access';
import { type Routes, ScreenName } from '@sylva/navigation';
import type { Group } from '@sylva/types';
import {
  Button,
  Heading,
  KeyboardAvoidingView,
  PlainInput,
  ScrollView,
  SelectInput,
  type SelectOption,
} from '@sylva/ui-kit';
import { fontsMap } from '@sylva/ui-kit/tokens';
import { generateRandomName } from '@sylva/util';
import { useMutation, useQuery } from '@tanstack/react-query';
import { useAtom, useAtomValue } from 'jotai';
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Background } from '../background';
import { useFootSpace } from '../use-foot-space';
import { DEPARTMENTS } from './departments';

/**
 * The id of the first option in both lists, which stands for no choice. No site or department may
 * have it as its id, or it could not be confirmed.
 */
const NONE = 'None';

/**
 * `map` makes a new array, so sorting leaves the cached sites alone. As a constant outside the
 * component, the function stays the same between renders, and the query need not select again each
 * time.
 */
const byName = (sites: Group[]): SelectOption[] =>
  sites.map(({ id, name = '' }) => ({ id, name })).sort((one, other) => one.name.localeCompare(other.name));

export function ConfirmSiteScreen({ navigation }: NativeStackScreenProps<Routes, ScreenName.confirmSite>) {
  const { t } = useTranslation('onboarding');
  const footSpace = useFootSpace();
  const { colors } = useTheme();
  const uid = useAtomValue(userIdState) ?? '';
  const [displayName, setDisplayName] = useAtom(displayNameState);
  // Takes the stored name as it is at the first render. A later change of `displayName` does not
  // overwrite what the user is typing.
  const [name, setName] = useState(displayName ?? '');
  // Undefined means that both lists are closed.
  const [open, setOpen] = useState<'site' | 'department'>();
  // Undefined until the user picks something. Picking the first option stores `NONE`, which is a
  // choice too: it overrides the stored site and disables the button.
  const [chosenSite, setSite] = useState<string>();
  const [department, setDepartment] = useState(NONE);
  const customer = useAtomValue(customerIdState);
  const answers = [
    useQuery({ ...mySiteQuery(uid, customer), ...UNTIL_KNOWN }),
    useQuery({ ...customerSitesQuery(customer), ...UNTIL_KNOWN, select: byName }),
  ] as const;
  useTellMissing(...answers);
  const [{ data: mySite }, { data: sites = [] }] = answers;

  // The stored site counts only if it is among the customer's sites. Before the list has loaded,
  // or when the site is not in it, the selection is `NONE`.
  const mySiteId = sites.find(({ id }) => id === mySite?.id)?.id ?? NONE;
  // The user's own choice stays, even if the stored site arrives later.
  const site = chosenSite ?? mySiteId;

  const goOn = () => navigation.navigate(ScreenName.welcome);
  const join = useMutation({ ...joinTeamMutation, onSuccess: goOn, onError: tellFailure });
  // Nobody waits for the name. If its answer is lost, the profile has the text and saves it again.
  const saveName = (text: string) => {
    // This has to come before the request, or a lost answer would leave no text to save again.
    keepText(uid, 'name', { text, replaces: [displayName ?? ''] });
    return saveText(uid, 'name', text, () => setDisplayName(text));
  };
  const confirm = useMutation({
    // The site is not needed here but travels along, so that `onSuccess` gets the choice made at
    // the press, even if the user changes the list meanwhile.
    mutationFn: (chosen: { site: string; department: string }) => {
      const newName = name.trim();
      // A blank name is skipped and the old one stays. The promise is not awaited, so it needs its
      // own `catch`, and its failure does not stop the chain.
      if (newName) saveName(newName).catch(tellFailure);
      return updateProfile({ department: chosen.department });
    },
    // `mySite` is `null` here for a user without a site, as `isComplete` rules out undefined. With
    // a stored site `a`, choosing `a` goes on at once, while `b` leads to the confirmation.
    onSuccess: (_data, { site }) => {
      if (!mySite) join.mutate({ groupId: site });
      else if (mySite.id === site) goOn();
      else navigation.navigate(ScreenName.confirmChangeSite, { siteID: site });
    },
    onError: tellFailure,
  });

  // Undefined means that the stored site is not known yet. Confirming then would treat the user as
  // one without a site and skip the question about changing it.
  const isComplete = mySite !== undefined && site !== NONE && department !== NONE;
  const toggle = (list: typeof open) => {
    // The lists need the space of the keyboard.
    Keyboard.dismiss();
    // With `site` open, `toggle('site')` closes it, `toggle('department')` switches to the other
    // list, and `toggle(undefined)` closes whichever is open.
    setOpen(open === list ? undefined : list);
  };

  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={footSpace}>
      <KeyboardAvoidingView behavior="padding" style={own.page}>
        <Background onPress={() => toggle(undefined)}>
          <Heading type="h1" style={own.left}>
            {t('confirm-site-screen.title')}
          </Heading>
          <Field label={t('confirm-site-screen.display-name')}>
            <PlainInput
              aria-label={t('confirm-site-screen.display-name')}
              autoCorrect={false}
              autoFocus
              disableFullscreenUI
              onChangeText={setName}
              onFocus={() => setOpen(undefined)}
              placeholder={generateRandomName(uid)}
              placeholderTextColor={colors.text.grey}
              returnKeyType="done"
              selectionColor={colors.textSelection}
              selectTextOnFocus
              style={[
                own.name,
                {
                  color: colors.text.default,
                  borderColor: colors.selectInput.border,
                  backgroundColor: colors.selectInput.background,
                },
              ]}
              value={name}
            />
          </Field>
          <Field label={t('confirm-site-screen.heading-site')}>
            <SelectInput
              options={[{ id: NONE, name: t('confirm-site-screen.default-site') }, ...sites]}
              initialID={mySiteId}
              isOpen={open === 'site'}
              onOpen={() => toggle('site')}
              onChange={(id) => {
                setSite(id);
                setOpen(undefined);
              }}
            />
          </Field>
          <Field label={t('confirm-site-screen.heading-department')}>
            <SelectInput
              options={[
                { id: NONE, name: t('confirm-site-screen.select-department-default') },
                ...DEPARTMENTS.map((id) => ({ id, name: t(`confirm-site-screen.select-department-${id}`) })),
              ]}
              initialID={NONE}
              isOpen={open === 'department'}
              onOpen={() => toggle('department')}
              onChange={(id) => {
                setDepartment(id);
                setOpen(undefined);
              }}
            />
          </Field>
          <View style={own.foot}>
            <Button
              size="large"
              state={confirm.isPending || join.isPending ? 'active' : isComplete ? 'enabled' : 'disabled'}
              onPress={() => confirm.mutate({ site, department })}
              style={own.button}
            >
              {t('confirm-site-screen.cta-button')}
            </Button>
          </View>
        </Background>
      </KeyboardAvoidingView>
    </ScrollView>
  );
}

/**
 * The label is a heading without a link to its input, which is why the name's input repeats the
 * text as its `aria-label`.
 */
const Field = ({ label, children }: { label: string; children: ReactNode }) => (
  <View>
    <Heading type="h3" style={own.label}>
      {label}
    </Heading>
    {children}
  </View>
);

const own = StyleSheet.create({
  page: { flexGrow: 1 },
  left: { textAlign: 'left' },
  label: { marginTop: 24, marginBottom: 12, textAlign: 'left' },
  name: {
    height: 56,
    paddingHorizontal: 24,
    fontFamily: fontsMap.titleBold,
    fontSize: 14,
  },
  foot: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: 36 },
  button: { marginTop: 0, marginHorizontal: 0 },
});
