import { canRefetch, queryClient } from '@sylva/data-access';
import { errorReports, hideBootSplash, withinTime } from '@sylva/platform';
import { Button, color, Heading, pictures } from '@sylva/ui-kit';
import { Component, type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, View } from 'react-native';

export interface WayBack {
  canGoBack(): boolean;
  goBack(): void;
}

interface Props {
  children: ReactNode;
  /** To where the user was before, where tabs do not lead on. */
  wayBack?: WayBack;
}

/** Keeps to itself what fails while it is drawn, and offers ways on in its place. */
export class FailureGuard extends Component<Props> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown) {
    errorReports.reportError(error);
    // The splash stays until the first screen is there, which may be this one.
    hideBootSplash();
  }

  override render() {
    const { children, wayBack } = this.props;
    if (!this.state.hasFailed) return children;
    return <Failure tryAgain={() => this.setState({ hasFailed: false })} wayBack={wayBack} />;
  }
}

/** Nobody waits longer for the servers. */
const PATIENCE = 3000;

/** The cause may be a record that is mended by now. */
const refreshRecords = () =>
  withinTime(PATIENCE, queryClient.refetchQueries({ predicate: canRefetch })).catch(() => {});

interface FailureProps extends Pick<Props, 'wayBack'> {
  tryAgain: () => void;
}

/** Reads no records: one of them may be what has failed. */
function Failure({ tryAgain, wayBack }: FailureProps) {
  const { t } = useTranslation();
  const [isTrying, setTrying] = useState(false);
  return (
    <View style={own.screen}>
      <Image source={pictures.treeGrow} />
      <Heading type="h4" role="alert">
        {t('errors.unhandled')}
      </Heading>
      <View>
        <Button
          size="medium"
          state={isTrying ? 'active' : 'enabled'}
          onPress={() => {
            setTrying(true);
            void refreshRecords().then(tryAgain);
          }}
        >
          {t('errors.try-again')}
        </Button>
        {wayBack?.canGoBack() && (
          <Button size="medium" type="secondary" onPress={wayBack.goBack}>
            {t('controls.back')}
          </Button>
        )}
      </View>
    </View>
  );
}

const own = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 24,
    backgroundColor: color.screenBackground,
  },
});
