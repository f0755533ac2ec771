/*
 * Stacks picture, texts, figures and menu in one scroll view.
 */
import type { NavigationProp } from '@react-navigation/native';
import type { Routes } from '@sylva/navigation';
import { ScrollView } from '@sylva/ui-kit';
import { readingWidth } from '@sylva/ui-kit/tokens';
import { Figures } from './figures';
import { Menu } from './menu';
import { OwnPicture } from './own-picture';
import { OwnTexts } from './own-texts';

/**
 * With "handled", a button reacts to the first tap while the keyboard is open, and a tap elsewhere
 * closes the keyboard.
 */
export const ProfileScreen = ({ navigation }: { navigation: NavigationProp<Routes> }) => (
  <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={readingWidth}>
    <OwnPicture />
    <OwnTexts />
    <Figures />
    <Menu navigation={navigation} />
  </ScrollView>
);
