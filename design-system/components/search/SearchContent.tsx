import type { ComponentType } from 'react';
import type { ViewProps } from 'react-native';
import { BodyContainer } from './styles';

type SearchContentProps<Text extends string | undefined, Filter> = {
  isLoading?: boolean;
  searchValue: Text;
  filterText?: Filter;
  SearchList: ComponentType<{ searchValue: Text; filterText?: Filter }>;
  LoadingComponent?: ComponentType;
  bodyProps?: ViewProps;
};

export const SearchContent = <Text extends string | undefined, Filter>({
  isLoading = false,
  searchValue,
  filterText,
  SearchList,
  LoadingComponent,
  bodyProps,
}: SearchContentProps<Text, Filter>) => (
  <BodyContainer {...bodyProps}>
    {isLoading ? (
      LoadingComponent && <LoadingComponent />
    ) : (
      <SearchList searchValue={searchValue} filterText={filterText} />
    )}
  </BodyContainer>
);
