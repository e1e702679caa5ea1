import { useState } from 'react';
import { View } from 'react-native';
import { StackedListItem, StructuredListItem } from '../components/list-item/ListItems';
import { Search } from '../components/search/Search';
import { SearchFooter } from '../components/search/SearchFooter';
import { SearchHeader } from '../components/search/SearchHeader';
import { SimpleListItem } from '../components/search/SimpleListItem';
import { Typography } from '../text/Typography';
import { Sample } from './Sample';

const STREETS = ['12 King St', '140 Kingston Rd', '7 Main St'];
const find = (text: string) =>
  STREETS.filter((street) => street.toLowerCase().includes(text.toLowerCase()));

const Results = ({ searchValue }: { searchValue: string }) =>
  find(searchValue).map((street) => (
    <SimpleListItem key={street} mainText={street} searchedValue={searchValue} showDismiss />
  ));

export function SearchPage() {
  const [text, setText] = useState('king');
  const clear = () => setText('');

  return (
    <View style={{ marginHorizontal: -24 }}>
      <Sample label="Page">
        <View style={{ height: 300 }}>
          <Search
            testID="search"
            searchValue={text}
            onSearchInputChange={setText}
            onSearchInputClear={clear}
            SearchList={Results}
            FooterContent={() => <Typography>Footer</Typography>}
          />
        </View>
      </Sample>
      <Sample label="Rows">
        <StackedListItem
          mainText="12 King Street"
          secondaryText="Toronto, Ontario"
          searchedValue="king"
          prefixIconProps={{ name: 'search' }}
        />
        <StructuredListItem
          mainText="Maplerow Rail"
          secondaryText="MPLR"
          searchedValue="map"
          trailingText="$40.00"
        />
      </Sample>
      <Sample label="Header and footer">
        <SearchHeader
          testID="header"
          searchValue={text}
          onSearchInputChange={setText}
          onInputActionableIconPress={clear}
          hintText="Symbol"
          showShadow
        />
        <View style={{ height: 40 }} />
        <SearchFooter>
          <Typography>Footer</Typography>
        </SearchFooter>
      </Sample>
    </View>
  );
}
