/*
 * Lets the user sign in with a company's provider or by email, once the terms are accepted.
 * `provider` decides which inputs are there, and the form's state goes into `useSignIn`, which
 * sends it and hands the answer back to `onAnswer`. An email may need two rounds: if the answer is
 * `chooseCustomer`, a list of companies appears and the user sends again with one chosen. A
 * `magicLink` answer leads to the check-email screen. `useLinkTrouble` shares the same request to
 * handle failed links.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { PASSWORD, signInProcessingState, useCustomerMetadata } from '@sylva/data-access';
import { type Routes, ScreenName } from '@sylva/navigation';
import { PRIVACY_URL, TERMS_URL } from '@sylva/platform';
import {
  Button,
  FormTypes,
  hideToast,
  SelectInput,
  Switch,
  SyFormInput,
  SyTrans,
  Text,
  useLowScreen,
  withoutTags,
} from '@sylva/ui-kit';
import { withoutBlanks } from '@sylva/util';
import { useAtomValue } from 'jotai';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, Platform, StyleSheet, type TextInput, View } from 'react-native';
import { pictures } from '../assets';
import { OnboardingPage } from '../onboarding-page';
import { useLinkTrouble } from './use-link-trouble';
import { useSignIn } from './use-sign-in';

/**
 * Ids of the first option in each list, which means no choice. They become undefined before they
 * reach the state, so they are never sent.
 */
const NO_PROVIDER = 'select-provider';
const NO_CUSTOMER = 'select-customer';

type Props = NativeStackScreenProps<Routes, ScreenName.signIn | ScreenName.devSignIn>;

export function SignInScreen(props: Props) {
  const { navigation } = props;
  const { t } = useTranslation('onboarding');
  const isProcessing = useAtomValue(signInProcessingState);
  const field = useRef<TextInput>(null);
  const [email, setEmail] = useState('');
  const [terms, setTerms] = useState(false);
  // Undefined shows both the provider list and the email field, `PASSWORD` only the field, and
  // another id only the list.
  const [provider, setProvider] = useState<string>();
  const [customerIds, setCustomerIds] = useState<string[]>([]);
  const [customer, setCustomer] = useState<string>();
  // One value serves both lists, so at most one is open.
  const [open, setOpen] = useState<'provider' | 'customer'>();
  const customers = useCustomerMetadata(customerIds);
  // Height of the provider list while closed, 56 until it has been measured. The email field
  // starts at the same place and is pushed down by this much. The open list is not measured, since
  // its greater height would move the field.
  const [closedHeight, setClosedHeight] = useState(56);
  const { isLow } = useLowScreen();
  const [isTyping, setTyping] = useState(false);
  // A phone's keyboard needs the room of the trees.
  const hasTrees = !isLow && (Platform.OS === 'web' || !isTyping);

  // With 'b' chosen, the ids 'a' and 'b' keep it, while 'a' alone or an empty list clears it.
  const offerCustomers = (ids: string[]) => {
    setCustomerIds(ids);
    // A company that is no longer offered must not be sent.
    setCustomer((chosen) => ids.find((id) => id === chosen));
  };

  const request = useSignIn({
    email,
    terms,
    provider,
    customer,
    // Any answer other than `chooseCustomer` removes the company list and the choice made in it.
    onAnswer: (answer) => {
      offerCustomers(answer.status === 'chooseCustomer' ? answer.customers.map(({ id }) => id) : []);
      if (answer.status === 'magicLink') navigation.navigate(ScreenName.checkEmail);
    },
    // The provider list goes and the email field stands alone, ready for an address.
    onMailOnly: () => setProvider(PASSWORD),
  });
  useLinkTrouble(props, request);

  const send = () => {
    setOpen(undefined);
    request.send();
  };

  // The companies and the error belong to the previous address. `reset` also keeps the answer of a
  // request still under way from reaching `onAnswer`.
  const changeEmail = (text: string) => {
    setEmail(withoutBlanks(text));
    offerCustomers([]);
    request.reset();
    hideToast();
  };

  // Choosing an option calls this too, with the list that is open, and so closes it. During a
  // request it does nothing.
  const toggle = (list: typeof open) => {
    if (request.isPending) return;
    field.current?.blur();
    setOpen((current) => (current === list ? undefined : list));
  };

  // An address alone is enough until companies are offered: with two ids and no customer this is
  // false, with one of them chosen it is true.
  const isMailComplete = !!email && (!!customer || !customerIds.length);
  // A provider other than `PASSWORD` needs no address, only the terms.
  const isComplete = terms && !!provider && (provider !== PASSWORD || isMailComplete);

  return (
    <OnboardingPage
      title={t('sign-in-screen.enter-email-title')}
      subtitle={t('sign-in-screen.enter-email-subtitle')}
      onPressBackground={() => {
        setOpen(undefined);
        field.current?.blur();
      }}
      bottom={
        <OnboardingPage.BottomContainer>
          {isProcessing ? (
            <OnboardingPage.ActivityIndicator style={own.indicator} />
          ) : (
            <>
              <View style={own.terms}>
                <Text type="caption" style={own.agreement}>
                  <SyTrans
                    t={t}
                    i18nKey="sign-in-screen.terms-and-conditions"
                    links={{ tc: TERMS_URL, pp: PRIVACY_URL }}
                  />
                </Text>
                <Switch
                  aria-label={withoutTags(t('sign-in-screen.terms-and-conditions'))}
                  value={terms}
                  onValueChange={setTerms}
                />
              </View>
              <Button
                size="large"
                state={request.isPending ? 'active' : isComplete ? 'enabled' : 'disabled'}
                onPress={send}
              >
                {t('sign-in-screen.enter-email-button')}
              </Button>
            </>
          )}
        </OnboardingPage.BottomContainer>
      }
    >
      <View style={own.form}>
        {hasTrees && <Image source={pictures.trees} style={own.trees} />}
        <View style={own.ways}>
          {provider !== PASSWORD && (
            <View
              onLayout={({ nativeEvent }) =>
                open !== 'provider' && setClosedHeight(nativeEvent.layout.height)
              }
              style={own.providers}
            >
              <SelectInput
                options={[
                  { id: NO_PROVIDER, name: t('sign-in-screen.sso-select'), addLeftSpacer: true },
                  ...request.providers,
                ]}
                initialID={NO_PROVIDER}
                isOpen={open === 'provider'}
                onOpen={() => toggle('provider')}
                onChange={(id) => {
                  setProvider(id === NO_PROVIDER ? undefined : id);
                  toggle('provider');
                }}
              />
            </View>
          )}
          <View style={[own.mail, provider !== PASSWORD && [own.behind, { paddingTop: closedHeight }]]}>
            {!provider && (
              <Text type="tabText" style={own.or}>
                {t('sign-in-screen.text')}
              </Text>
            )}
            {(!provider || provider === PASSWORD) && (
              <SyFormInput
                ref={field}
                formType={FormTypes.mail}
                testID="enter-email-input"
                placeholder={t('sign-in-screen.enter-email-input')}
                autoCapitalize="none"
                autoComplete="email"
                returnKeyType="next"
                returnKeyLabel={t('sign-in-screen.return-key-label')}
                submitBehavior="submit"
                isValid={request.isSuccess}
                showError={request.problem === 'invalid-email' || request.problem === 'not-work-email'}
                errorMessage={t(
                  request.problem === 'not-work-email'
                    ? 'sign-in-screen.enter-email-not-work-email'
                    : 'sign-in-screen.enter-email-error',
                )}
                onSetText={changeEmail}
                onFocus={() => {
                  // The field is rendered for undefined as well as for `PASSWORD`, so it stays
                  // mounted and keeps its focus while the provider list above it goes.
                  setTyping(true);
                  setProvider(PASSWORD);
                }}
                onBlur={() => {
                  setTyping(false);
                  // Leaving the field empty brings the provider list back; with an address in it,
                  // the email way stays chosen.
                  setProvider(email ? PASSWORD : undefined);
                }}
                onPressInput={() => setOpen(undefined)}
                onSubmitEditing={send}
              />
            )}
          </View>
        </View>
        {provider === PASSWORD && customerIds.length > 0 && (
          <SelectInput
            options={[
              { id: NO_CUSTOMER, name: t('sign-in-screen.company-select'), addLeftSpacer: true },
              ...customers,
            ]}
            initialID={NO_CUSTOMER}
            isOpen={open === 'customer'}
            onOpen={() => toggle('customer')}
            onChange={(id) => {
              setCustomer(id === NO_CUSTOMER ? undefined : id);
              toggle('customer');
            }}
            style={own.customers}
          />
        )}
      </View>
    </OnboardingPage>
  );
}

/**
 * The side margin of 8 in `terms` offsets the -8 of the bottom container.
 */
const own = StyleSheet.create({
  form: { flexGrow: 1, minHeight: 166 },
  // In the middle of the space below the fields, and behind the lists that open there.
  trees: {
    ...StyleSheet.absoluteFill,
    top: 192,
    width: 240,
    height: 'auto',
    marginHorizontal: 'auto',
    resizeMode: 'contain',
  },
  // List and field share their left edge. The open list covers the field, and the page grows with a longer list.
  ways: { flexDirection: 'row', alignItems: 'flex-start' },
  providers: { width: '100%', zIndex: 1 },
  mail: { width: '100%' },
  behind: { marginLeft: '-100%' },
  or: { marginTop: 16, marginBottom: 8, fontSize: 16, textAlign: 'center' },
  customers: { marginTop: 24 },
  indicator: { marginBottom: 40 },
  terms: { flexDirection: 'row', alignItems: 'center', gap: 12, marginHorizontal: 8, marginBottom: 16 },
  agreement: { flex: 1 },
});
