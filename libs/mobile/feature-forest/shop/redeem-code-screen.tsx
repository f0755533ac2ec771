import { FormTypes, Heading, ScrollView, SyFormInput, Text } from '@sylva/ui-kit';
import { readingWidth } from '@sylva/ui-kit/tokens';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, Image, StyleSheet } from 'react-native';
import { pictures } from '../assets';
import { useVoucher } from './use-voucher';

/** Turns a voucher's code into seedlings. */
export function RedeemCodeScreen() {
  const { t } = useTranslation('app');
  const { type, send, isPending, isRedeemed, isWrong } = useVoucher();
  return (
    <ScrollView
      isBottomSheet
      edges={[]}
      // The sheet does not rise with the keyboard, which would cover the field.
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[readingWidth, own.page]}
    >
      <Image source={pictures.redeemSeedlings} style={own.picture} />
      <Heading type="h1" style={own.title}>
        {t('forest.redeem-code.title')}
      </Heading>
      <Text type="p" style={own.subtitle}>
        {t('forest.redeem-code.subtitle')}
      </Text>
      <SyFormInput
        formType={FormTypes.code}
        placeholder={t('forest.redeem-code.input-placeholder').toUpperCase()}
        disabled={isRedeemed}
        isValid={!isWrong}
        errorMessage={t('onboarding.join-company.wrong-code-error')}
        onSetText={type}
        onSubmitEditing={send}
      />
      {isPending && <ActivityIndicator />}
    </ScrollView>
  );
}

const own = StyleSheet.create({
  page: { paddingTop: 0 },
  picture: { height: 224, maxWidth: '100%', alignSelf: 'center', resizeMode: 'contain' },
  title: { paddingTop: 16, paddingBottom: 8 },
  subtitle: { paddingBottom: 8, textAlign: 'center' },
});
