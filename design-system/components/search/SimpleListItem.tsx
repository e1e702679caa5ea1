import type { ComponentProps } from 'react';
import { Icon } from '../../icons/Icon';
import { getSpokenName } from '../../icons/spokenNames';
import { type TestingIDs, useTestingIDsProperties } from '../../test-ids/testingIds';
import { HighlightedText } from './HighlightedText';
import {
  IconContainer,
  Item,
  ItemContainer,
  ItemContentContainer,
  ItemContentTitleContainer,
  ItemTrailingContentContainer,
} from './styles';

type SimpleListItemProps = Omit<ComponentProps<typeof Item>, 'children'> & {
  mainText: string;
  searchedValue?: string | number;
  showDismiss?: boolean;
  onDismiss?: () => void;
  testingIDs?: TestingIDs<'mainText' | 'dismissIcon'>;
};

/** A result of one line. */
export function SimpleListItem({
  mainText,
  searchedValue,
  showDismiss = false,
  onDismiss,
  testingIDs,
  ...props
}: SimpleListItemProps) {
  const ids = useTestingIDsProperties(testingIDs);
  return (
    <Item {...props}>
      <ItemContainer>
        <ItemContentContainer>
          <ItemContentTitleContainer>
            <HighlightedText
              text={mainText}
              searchedValue={searchedValue}
              textVariant="BodyM"
              {...ids?.mainText}
            />
          </ItemContentTitleContainer>
        </ItemContentContainer>
        {showDismiss && (
          <ItemTrailingContentContainer>
            <IconContainer
              accessibilityLabel={getSpokenName('clear')}
              onPress={() => onDismiss?.()}
              {...ids?.dismissIcon}
            >
              <Icon name="clear" size={20} />
            </IconContainer>
          </ItemTrailingContentContainer>
        )}
      </ItemContainer>
    </Item>
  );
}
