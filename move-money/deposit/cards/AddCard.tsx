import { useAppTheme } from '@tolvar/common-kit';
import { Icon } from '@tolvar/design-system';
import { MoneyCard } from '../../components/MoneyCard';
import { DEBIT_CARD_ID } from './ids';

type AddCardProps = { title: string; subTitle: string; onPress: () => void };

/** Ends a list of cards or bank accounts. */
export function AddCard(props: AddCardProps) {
  const { textSecondary } = useAppTheme().colors;
  return (
    <MoneyCard
      {...props}
      subTitleStyle={{ fontStyle: 'italic', color: textSecondary }}
      rightIcon={<Icon name="add" size={28} />}
      testIdsCard={DEBIT_CARD_ID.ADD}
    />
  );
}
