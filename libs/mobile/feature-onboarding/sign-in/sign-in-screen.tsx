import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import {
  handledInviteState,
  initialLinkState,
  invitationIn,
  PASSWORD,
  signIn,
  signInProcessingState,
  useAuthProviderMetadata,
  useCustomerMetadata,
  userIdState,
} from '@sylva/data-access';
import { type Routes, ScreenName } from '@sylva/navigation';
import { errorReports, PRIVACY_URL, TERMS_URL } from '@sylva/platform';
import {
  Button,
  FormTypes,
  hideToast,
  SelectInput,
  showToast,
  Switch,
  SyFormInput,
  SyTrans,
  Text,
} from '@sylva/ui-kit';
import { useMutation } from '@tanstack/react-query';
import { useAtomValue, useStore } from 'jotai';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, type TextInput, View } from 'react-native';
import { OnboardingPage } from '../onboarding-page';

const NO_PROVIDER = 'select-provider';
const NO_CUSTOMER = 'select-customer';

type Props = NativeStackScreenProps<Routes, ScreenName.signIn | ScreenName.devSignIn>;

export function SignInScreen({ navigation, route: { params } }: Props) {
  const { t } = useTranslation('onboarding');
  const store = useStore();
  const isProcessing = useAtomValue(signInProcessingState);
  const field = useRef<TextInput>(null);
  const [email, setEmail] = useState('');
  const [terms, setTerms] = useState(false);
  const [provider, setProvider] = useState<string>();
  const [customerIds, setCustomerIds] = useState<string[]>([]);
  const [customer, setCustomer] = useState<string>();
  const [open, setOpen] = useState<'provider' | 'customer'>();
  const providers = useAuthProviderMetadata() ?? [];
  const customers = useCustomerMetadata(customerIds) ?? [];

  const offerCustomers = (ids: string[]) => {
    setCustomerIds(ids);
    // A choice that nobody sees must not be sent.
    setCustomer((chosen) => ids.find((id) => id === chosen));
  };

  const request = useMutation({
    mutationFn: () => {
      const invite = invitationIn(store.get(initialLinkState));
      // The invitation comes first; until then the user stays here.
      if (provider !== PASSWORD) store.set(handledInviteState, false);
      return signIn({ providers, provider, email, terms, invite, customer });
    },
    onSuccess: ({ status }) => {
      store.set(handledInviteState, true);
      if (status === 'sso' || status === 'locked') store.set(initialLinkState, null);
      if (status === 'locked') showToast(t('sign-in-screen.team-locked'));
    },
  });

  const explain = (error: unknown) => {
    const code = error instanceof Error ? error.message : '';
    switch (code) {
      case 'invalid-email':
      case 'not-work-email':
        return;
      case 'terms-and-conditions':
        return showToast(t('sign-in-screen.terms-and-conditions-error'));
      case 'user-not-found':
      case 'user-disabled':
        return showToast(t('sign-in-screen.enter-email-error-user-not-found'));
      case 'no-sso-invalid-email':
        setProvider(PASSWORD);
        return showToast(t('sign-in-screen.enter-email-no-sso-invalid-email-error'));
      default:
        errorReports.reportError(error);
        showToast(t('sign-in-screen.unhandled-error'));
    }
  };

  const send = () => {
    if (request.isPending) return;
    setOpen(undefined);
    hideToast();
    // Nobody hears of an answer that came after the address was changed.
    request.mutate(undefined, {
      onSuccess: (answer) => {
        offerCustomers(answer.status === 'chooseCustomer' ? answer.customers.map(({ id }) => id) : []);
        if (answer.status === 'magicLink') navigation.navigate(ScreenName.checkEmail);
      },
      onError: explain,
    });
  };

  const changeEmail = (text: string) => {
    setEmail(text.replace(/\s/g, ''));
    offerCustomers([]);
    request.reset();
    hideToast();
  };

  const toggle = (list: typeof open) => {
    if (request.isPending) return;
    field.current?.blur();
    setOpen((current) => (current === list ? undefined : list));
  };

  useEffect(() => {
    // Whoever is signed in, or about to be by a link, must not be held here.
    if (!store.get(signInProcessingState) && !store.get(userIdState)) store.set(handledInviteState, false);
  }, [store]);

  // A sign-in by a link that has ended while this is still here has failed, or led to no company.
  const wasProcessing = useRef(false);
  useEffect(() => {
    if (wasProcessing.current && !isProcessing) {
      showToast(t('sign-in-screen.unhandled-error'));
      if (!navigation.isFocused()) navigation.popTo(ScreenName.signIn);
    }
    wasProcessing.current = isProcessing;
  }, [isProcessing, navigation, t]);

  const { reset } = request;
  useEffect(() => {
    if (!params?.error) return;
    showToast(t('sign-in-screen.unhandled-error'));
    navigation.setParams({ error: undefined });
    reset();
  }, [params?.error, navigation, t, reset]);

  const code = request.error?.message;
  const isComplete = terms && !!provider && (provider !== PASSWORD || !!email);

  return (
    <OnboardingPage
      title={t('sign-in-screen.enter-email-title')}
      subtitle={t('sign-in-screen.enter-email-subtitle')}
      onPressBackground={() => {
        setOpen(undefined);
        field.current?.blur();
      }}
      bottom={
        <OnboardingPage.BottomContainer style={own.bottom}>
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
                  aria-label={t('sign-in-screen.terms-and-conditions').replace(/<.*?>/g, '')}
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
        {provider !== PASSWORD && (
          <SelectInput
            options={[
              { id: NO_PROVIDER, name: t('sign-in-screen.sso-select'), addLeftSpacer: true },
              ...providers.map(({ id, name, image }) => ({ id, name, image: image ?? undefined })),
            ]}
            initialID={NO_PROVIDER}
            isOpen={open === 'provider'}
            onOpen={() => toggle('provider')}
            onChange={(id) => {
              setProvider(id === NO_PROVIDER ? undefined : id);
              toggle('provider');
            }}
          />
        )}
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
            showError={code === 'invalid-email' || code === 'not-work-email'}
            errorMessage={t(
              code === 'not-work-email'
                ? 'sign-in-screen.enter-email-not-work-email'
                : 'sign-in-screen.enter-email-error',
            )}
            onSetText={changeEmail}
            onFocus={() => setProvider(PASSWORD)}
            onBlur={() => setProvider(email ? PASSWORD : undefined)}
            onPressInput={() => setOpen(undefined)}
            onSubmitEditing={send}
          />
        )}
        {provider === PASSWORD && customerIds.length > 0 && (
          <SelectInput
            options={[
              { id: NO_CUSTOMER, name: t('sign-in-screen.company-select'), addLeftSpacer: true },
              ...customers.map(({ id, name, image }) => ({ id, name, image: image ?? undefined })),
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

const own = StyleSheet.create({
  // An open list lies over what follows.
  form: { flexGrow: 1, flexBasis: 190, zIndex: 1 },
  or: { marginTop: 16, marginBottom: 8, fontSize: 16, textAlign: 'center' },
  customers: { marginTop: 24 },
  bottom: { marginHorizontal: 0 },
  indicator: { marginBottom: 40 },
  terms: { flexDirection: 'row', alignItems: 'center', gap: 12, marginHorizontal: 8, marginBottom: 16 },
  agreement: { flex: 1, textAlign: 'left' },
});
