/*
 * Renders one list three times, with a record replaced and then with other `extraData`, and looks
 * at which rows were drawn in between.
 */
import { Text } from 'react-native';
import { act, create, type ReactTestRenderer } from 'react-test-renderer';

import { RowList } from '.';

interface Shop {
  name: string;
}

it('draws a row again only when its record, or what else it shows, is another', async () => {
  const renderItem = jest.fn(({ item }: { item: Shop }) => <Text>{item.name}</Text>);
  // Empties the mock's calls as it reads them, so that each answer holds just the rows drawn since
  // the last.
  const drawn = () => renderItem.mock.calls.splice(0).map(([{ item }]) => item.name);
  const list = (data: Shop[], chosen: string) => (
    <RowList
      data={data}
      renderItem={renderItem}
      extraData={chosen}
      keyExtractor={(_, i) => `${i}`}
    />
  );
  // The same object goes into all three lists, as a row is known by its record's identity.
  const sweets = { name: 'Sweets' };
  let screen: ReactTestRenderer | undefined;
  await act(() => {
    screen = create(list([sweets, { name: 'Books' }], 'a'));
  });
  expect(drawn()).toEqual(['Sweets', 'Books']);
  await act(() => screen?.update(list([sweets, { name: 'Toys' }], 'a')));
  expect(drawn()).toEqual(['Toys']);
  await act(() => screen?.update(list([sweets], 'b')));
  expect(drawn()).toEqual(['Sweets']);
  await act(() => screen?.unmount());
});
