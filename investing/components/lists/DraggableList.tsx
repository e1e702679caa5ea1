import { getTestIdProps } from '@tolvar/common-kit';
import DraggableFlatList, { type DraggableFlatListProps } from 'react-native-draggable-flatlist';

type DraggableListProps<Item> = Pick<
  DraggableFlatListProps<Item>,
  'renderItem' | 'keyExtractor' | 'onDragEnd'
> & { listData: Item[]; parentId?: string };

/** Rows that the client puts into an order. A finger that barely moves still scrolls. */
export const DraggableList = <Item,>({
  listData,
  parentId,
  ...props
}: DraggableListProps<Item>) => (
  <DraggableFlatList
    {...props}
    {...getTestIdProps({ parentId, baseId: 'draggable-list' })}
    data={listData}
    activationDistance={15}
    contentContainerStyle={{ flexGrow: 1 }}
  />
);
