/*
 * Shows a thousand made-up people in one list, each drawn by the app's own `BlockUserItem`, on a
 * page without the rest of the app.
 */
import 'expo';

import { AppRegistry, FlatList } from 'react-native';

import { BlockUserItem } from '@/ui/cards';

/**
 * The index makes each `userId` unique, as the list's keys must be.
 */
const people = Array.from({ length: 1000 }, (_, index) => ({
  userId: `person_${index}`,
  userName: `person_${index}`,
  name: `Person ${index}`,
}));

const LongList = () => (
  <FlatList
    testID="list"
    data={people}
    keyExtractor={({ userId }) => userId}
    renderItem={({ item }) => <BlockUserItem data={item} />}
  />
);

AppRegistry.registerComponent('LongList', () => LongList);
AppRegistry.runApplication('LongList', { rootTag: document.getElementById('root') });
