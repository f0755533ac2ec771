import { otaUpdateState } from '@sylva/data-access';
import type { Routes, ScreenName } from '@sylva/navigation';
import { ENV, hideBootSplash } from '@sylva/platform';
import { Env } from '@sylva/types';
import { useAtomValue } from 'jotai';
import { Image, StyleSheet, View } from 'react-native';
import { makeMutable } from 'react-native-reanimated';
import logo from '../assets/production/boot-splash.png';
import { DownloadBar } from './download-bar';
import { Zelkora } from './zelkora';

interface Props {
  /** Only there if the splash was opened as a screen, for developers. */
  route?: { params: Routes[ScreenName.splash] };
}

const HALF = makeMutable(0.5);

/** Covers the app until its first screen is there. In production it looks just like the splash of the system. */
export function SplashScreen({ route }: Props) {
  const { downloadProgress } = useAtomValue(otaUpdateState);
  const progress = route?.params?.testOnly_otaProgress ? HALF : downloadProgress;
  const bar = progress && <DownloadBar progress={progress} />;

  if (ENV !== Env.production) return <Zelkora>{bar}</Zelkora>;
  return (
    <View style={own.ground}>
      <Image source={logo} style={own.logo} onLoad={hideBootSplash} />
      {bar}
    </View>
  );
}

const own = StyleSheet.create({
  ground: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#FFFFFF' },
  logo: { width: 192, height: 192 },
});
