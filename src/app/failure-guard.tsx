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
  /** Adds a button that leads back. Tabs need none: the tab bar stays usable. */
  wayBack?: WayBack;
}

/** Catches errors that its children throw while they render. In their place, it offers to try again or to go back. */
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

/** The longest wait for the servers, in milliseconds. */
const PATIENCE = 3000;

/** Fetches the records again: a faulty one may be the cause, and be repaired by now. */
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
