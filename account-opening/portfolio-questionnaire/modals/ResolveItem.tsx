import { TypographyBox, useAppTheme } from '@tolvar/common-kit';
import { Accordion, Icon } from '@tolvar/design-system';
import { memo, useState } from 'react';
import { LOCALES, textOf } from '../../locales/keys';
import { getConflictTexts } from '../conflicts/getConflictTexts';
import type { ListedConflict } from '../conflicts/mergeConflicts';
import { ConflictsResolveWrapper } from './ConflictsResolveWrapper';
import { RESOLVE_CONFLICTS_ID } from './resolveIds';

const { descriptions } = LOCALES.portfolioQuestionnaire.resolveConflicts.conflicts;

type ResolveItemProps = ListedConflict & { initiallyExpanded: boolean };

export const ResolveItem = memo(function ResolveItem({
  ruleToken,
  conflictedChoice,
  messageToken,
  initiallyExpanded,
  isResolved = false,
}: ResolveItemProps) {
  const { green, yellow } = useAppTheme().colors;
  const { title, message } = getConflictTexts(ruleToken, conflictedChoice);
  const [isOpen, setOpen] = useState(initiallyExpanded);
  return (
    <Accordion
      title={title}
      titleVariant="Subtitle"
      // It closes once the answers agree, and the client may open it again.
      isInitiallyOpen={isOpen && !isResolved}
      onOpen={() => setOpen(true)}
      onClose={() => setOpen(false)}
      IconComponent={
        <Icon
          name={isResolved ? 'checkCircleOutline' : 'errorOutline'}
          size={20}
          fill={isResolved ? green.lvl4 : yellow.lvl5}
        />
      }
      testID={RESOLVE_CONFLICTS_ID.ITEM_ACCORDION}
    >
      {!isResolved && <ResolveItemContent message={message} messageToken={messageToken} />}
      <ConflictsResolveWrapper
        isResolved={isResolved}
        answerRuleToken={ruleToken}
        conflictRuleToken={conflictedChoice.ruleToken}
      />
    </Accordion>
  );
});

type ResolveItemContentProps = Pick<ListedConflict, 'messageToken'> & { message: string };

/** Why the two answers don't go together. */
function ResolveItemContent({ message, messageToken }: ResolveItemContentProps) {
  return (
    <>
      <TypographyBox testID={RESOLVE_CONFLICTS_ID.ITEM_SHORT_TEXT}>{message}</TypographyBox>
      <TypographyBox mt={16} testID={RESOLVE_CONFLICTS_ID.ITEM_LONG_TEXT}>
        {textOf(descriptions, messageToken, '--')}
      </TypographyBox>
    </>
  );
}
