import { FormTypes, Heading, ScrollView, SyFormInput, Text } from '@sylva/ui-kit';
import { readingWidth } from '@sylva/ui-kit/tokens';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, Image, Platform, StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { pictures } from '../assets';
import { useVoucher } from './use-voucher';

/** How high the app is at least when the whole sheet fits. Above Android's keyboard there may be less. */
const ROOM = 540;
/** Only the frame knows of Android's keyboard, and in browsers only the window knows its present height. */
const useFrame = Platform.OS === 'web' ? useWindowDimensions : useSafeAreaFrame;

/** Turns a voucher's code into seedlings. */
export function RedeemCodeScreen() {
  const { t } = useTranslation('app');
  const { height } = useFrame();
  const { type, send, isPending, isRedeemed, isWrong } = useVoucher();
  return (
    <ScrollView
      isBottomSheet
      edges={[]}
      // On iPhones the sheet does not rise with the keyboard, which would cover the field.
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[readingWidth, own.page]}
    >
      {height >= ROOM && <Image source={pictures.redeemSeedlings} style={own.picture} />}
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
