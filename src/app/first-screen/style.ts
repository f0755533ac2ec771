/*
 * Holds the styles that the parts of the first screen share. Components combine them in arrays,
 * where a later entry wins over an earlier one.
 */
import { fontsMap } from '@sylva/ui-kit/tokens';
import { StyleSheet } from 'react-native';

/**
 * Exported on its own because a spinner takes its colour as a prop and not from a style.
 */
export const GREEN = '#00805b';

/**
 * `content` fills narrow windows and stops at 480: a window of 390 leaves 350 between the
 * paddings, while one of 1000 shows a centred column of 480. `screen` grows so that its background
 * also covers a window taller than the content. The radius of `face` is half its side, which makes
 * it a circle; change them together.
 */
export const style = StyleSheet.create({
  screen: { flexGrow: 1, backgroundColor: '#f7f7f7' },
  content: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 480,
    paddingHorizontal: 20,
    paddingBottom: 40,
    gap: 16,
  },
  title: { fontFamily: fontsMap.bodyBold, fontSize: 30, lineHeight: 38, color: '#2b3a42' },
  text: { fontFamily: fontsMap.bodyMedium, fontSize: 17, lineHeight: 25, color: '#43525b' },
  card: {
    padding: 20,
    gap: 12,
    borderRadius: 24,
    backgroundColor: '#fff',
    boxShadow: '0 1px 2px #23594a1a, 0 10px 28px #23594a14',
  },
  heading: { fontFamily: fontsMap.bodyBold, fontSize: 19, color: '#2b3a42' },
  input: {
    fontFamily: fontsMap.bodyMedium,
    fontSize: 17,
    color: '#2b3a42',
    padding: 16,
    borderWidth: 1.5,
    borderColor: '#c6d2cb',
    borderRadius: 16,
    backgroundColor: '#fff',
  },
  button: { margin: 0 },
  link: { fontFamily: fontsMap.bodyBold, fontSize: 16, color: GREEN, textAlign: 'center', padding: 8 },
  warning: { fontFamily: fontsMap.bodyMedium, fontSize: 16, lineHeight: 23, color: '#8a3a12' },
  notice: { padding: 14, borderRadius: 16, backgroundColor: '#fdeedd' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  face: { width: 44, height: 44, borderRadius: 22, backgroundColor: '#d9e8dd' },
  grow: { flex: 1 },
});
