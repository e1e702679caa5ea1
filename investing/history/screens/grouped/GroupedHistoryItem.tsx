import { Box } from '@tolvar/common-kit';
import { Accordion, Badge } from '@tolvar/design-system';
import { memo } from 'react';
import type { TransactionsSummaryDTO } from '../../data/replies';
import { GroupContent, type GroupContentProps } from './GroupContent';
import { TransactionHeader } from './TransactionHeader';

type GroupedHistoryItemProps = Omit<GroupContentProps, 'transactionType'> & {
  item: TransactionsSummaryDTO;
  accordionIsOpen: boolean;
  setAccordionIsOpen: (name: string, isOpen: boolean) => void;
};

/** Transactions of one kind. Opening them leaves the rows of other kinds alone. */
export const GroupedHistoryItemPure = memo(function GroupedHistoryItem({
  item,
  accordionIsOpen,
  setAccordionIsOpen,
  ...group
}: GroupedHistoryItemProps) {
  return (
    <Box px={24}>
      <Accordion
        testID={group.parentId}
        title={item.name}
        titleVariant="BodyM"
        fullWidthDivider
        badgePosition="right"
        BadgeComponent={
          <Badge
            variant="SecondaryMedium"
            type="NeutralGrey"
            text={String(item.transactionCount ?? '--')}
          />
        }
        subTitle={<TransactionHeader summary={item} parentId={group.parentId} />}
        isInitiallyOpen={accordionIsOpen}
        onOpen={() => setAccordionIsOpen(item.name, true)}
        onClose={() => setAccordionIsOpen(item.name, false)}
      >
        {accordionIsOpen && <GroupContent {...group} transactionType={item.name} />}
      </Accordion>
    </Box>
  );
});
