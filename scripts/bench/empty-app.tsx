/*
 * Draws one word inside a store, a navigation container, a stack and a drawer, so that the bench
 * can measure what the libraries cost by themselves. The bench copies it into a throwaway project
 * and makes it the entry there.
 */
import { createDrawerNavigator } from '@react-navigation/drawer';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore } from '@reduxjs/toolkit';
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

// What the app is compared with: the same libraries around one word.
const store = configureStore({ reducer: { empty: () => 0 } });
const Stack = createNativeStackNavigator();
const Drawer = createDrawerNavigator();

/**
 * The bench waits for this exact word in the page, so a change here needs the same change in its
 * cases.
 */
const Empty = () => <Text>Empty</Text>;
const Home = () => (
  <Drawer.Navigator>
    <Drawer.Screen name="Home" component={Empty} />
  </Drawer.Navigator>
);

registerRootComponent(() => (
  <Provider store={store}>
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Root" component={Home} />
      </Stack.Navigator>
    </NavigationContainer>
  </Provider>
));
