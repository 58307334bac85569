/*
 * Draws one line of text within a stack, tabs and a drawer, without anything of the app itself.
 * `bench/run.mjs` bundles it as a page and divides the app's start time and script size by those
 * measured here.
 */
import 'expo';

import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createDrawerNavigator } from '@react-navigation/drawer';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { AppRegistry, Text } from 'react-native';

const Drawer = createDrawerNavigator();
const Tab = createBottomTabNavigator();
const Stack = createStackNavigator();

/**
 * `compareStarts` waits for exactly this text, so both must change together.
 */
const Page = () => <Text>This app is empty</Text>;

const Pages = () => (
  <Stack.Navigator>
    <Stack.Screen name="Page" component={Page} />
  </Stack.Navigator>
);

const Tabs = () => (
  <Tab.Navigator screenOptions={{ headerShown: false }}>
    <Tab.Screen name="First" component={Pages} />
    <Tab.Screen name="Second" component={Pages} />
  </Tab.Navigator>
);

/** What any app with these navigators costs at its start. */
const EmptyApp = () => (
  <NavigationContainer>
    <Drawer.Navigator screenOptions={{ headerShown: false }}>
      <Drawer.Screen name="Tabs" component={Tabs} />
    </Drawer.Navigator>
  </NavigationContainer>
);

AppRegistry.registerComponent('Empty', () => EmptyApp);
// The text must end up inside `root`, because the measurement reads that element.
AppRegistry.runApplication('Empty', { rootTag: document.getElementById('root') });
