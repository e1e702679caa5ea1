import type { ComponentProps } from 'react';
import type { IconProps } from '../../icons/Icon';
import { getTestingIdProperties, type TestingIDs } from '../../test-ids/testingIds';
import { useFernlightProvider } from '../../theme/FernlightContext';
import { HighlightedText } from '../search/HighlightedText';
import {
  ItemContainer,
  ItemContentContainer,
  ItemContentTitleContainer,
  ItemTrailingContentContainer,
  Prefix,
  Item as SearchItem,
  TrailingText,
} from '../search/styles';

type RowProps = Omit<ComponentProps<typeof SearchItem>, 'children'> & {
  mainText: string;
  secondaryText?: string;
  /** Shown in bold wherever the texts hold it. */
  searchedValue?: string | number;
};

/** The row of stacked items, a little lower than a search result. */
export function Item({ style, ...props }: ComponentProps<typeof SearchItem>) {
  const { sizes } = useFernlightProvider().theme;
  return <SearchItem {...props} style={[{ paddingVertical: sizes.xxxs }, style]} />;
}

type StackedListItemProps = RowProps & {
  prefixIconProps?: IconProps;
  testingIDs?: TestingIDs<'prefixIcon' | 'mainText' | 'secondaryText'>;
};

/** An icon and two lines, the second one smaller. */
export function StackedListItem({
  mainText,
  secondaryText,
  searchedValue,
  prefixIconProps,
  testingIDs,
  ...props
}: StackedListItemProps) {
  const ids = getTestingIdProperties(testingIDs);
  return (
    <Item {...props}>
      <ItemContainer>
        <ItemContentContainer>
          {prefixIconProps && (
            <Prefix height={24} width={24} {...prefixIconProps} {...ids?.prefixIcon} />
          )}
          <ItemContentTitleContainer>
            <HighlightedText
              text={mainText}
              textVariant="BodyM"
              searchedValue={searchedValue}
              {...ids?.mainText}
            />
            {!!secondaryText && (
              <HighlightedText
                text={secondaryText}
                textVariant="BodyS"
                searchedValue={searchedValue}
                {...ids?.secondaryText}
              />
            )}
          </ItemContentTitleContainer>
        </ItemContentContainer>
      </ItemContainer>
    </Item>
  );
}

type StructuredListItemProps = RowProps & {
  trailingText?: string;
  testingIDs?: TestingIDs<'mainText' | 'secondaryText' | 'trailingText'>;
};

/** A large line, a smaller one under it, and a text at the end. */
export function StructuredListItem({
  mainText,
  secondaryText,
  trailingText,
  searchedValue,
  testingIDs,
  ...props
}: StructuredListItemProps) {
  const ids = getTestingIdProperties(testingIDs);
  return (
    <SearchItem {...props}>
      <ItemContainer>
        <ItemContentContainer>
          <ItemContentTitleContainer>
            <HighlightedText
              text={mainText}
              textVariant="DisplayXS"
              searchedValue={searchedValue}
              {...ids?.mainText}
            />
            {!!secondaryText && (
              <HighlightedText
                text={secondaryText}
                textVariant="BodyM"
                searchedValue={searchedValue}
                {...ids?.secondaryText}
              />
            )}
          </ItemContentTitleContainer>
        </ItemContentContainer>
        {!!trailingText && (
          <ItemTrailingContentContainer>
            <TrailingText variant="DisplayXS" {...ids?.trailingText}>
              {trailingText}
            </TrailingText>
          </ItemTrailingContentContainer>
        )}
      </ItemContainer>
    </SearchItem>
  );
}
