import { NavigationContainer, NavigationIndependentTree, useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { Heading } from '../../atoms/heading';
import { ScrollView } from '../../atoms/scroll-view';
import { Button } from '../../molecules/button';
import type { Description, Story } from '../../storybook/story';
import { Backdrop } from './backdrops';
import { BottomSheetHandle, BOTTOM_SHEET_HANDLE_HEIGHT } from './bottom-sheet-handle';
import { createBottomSheetNavigator } from './bottom-sheet-navigator';

const Sheets = createBottomSheetNavigator();

function Map() {
  const { navigate } = useNavigation<{ navigate: (name: string) => void }>();
  return (
    <View style={{ flex: 1, justifyContent: 'center', backgroundColor: '#bfe5c6' }}>
      <Button onPress={() => navigate('project')}>Show the project</Button>
    </View>
  );
}

const Project = () => (
  <ScrollView isBottomSheet>
    <Heading type="h2">A sheet over the map</Heading>
    <View style={{ height: 900, backgroundColor: '#f3f7f7' }} />
  </ScrollView>
);

function Tab() {
  return (
    <View style={{ flex: 1, minHeight: 400 }}>
      <NavigationIndependentTree>
        <NavigationContainer>
          <Sheets.Navigator
            screenOptions={({ navigation }) => ({
              snapPoints: [BOTTOM_SHEET_HANDLE_HEIGHT, 328, '90%'],
              index: 1,
              handleComponent: () => <BottomSheetHandle goBack={navigation.goBack} />,
              backdropComponent: Backdrop,
            })}
          >
            <Sheets.Screen name="map" component={Map} />
            <Sheets.Screen name="project" component={Project} />
          </Sheets.Navigator>
        </NavigationContainer>
      </NavigationIndependentTree>
    </View>
  );
}

export default { component: Tab } satisfies Description;

export const BottomSheetNavigator: Story = {};
