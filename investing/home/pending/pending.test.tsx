import { screen } from '@testing-library/react-native';
import { allAccountOption } from '@tolvar/common-kit/accounts';
import { Typography } from '@tolvar/design-system';
import { open } from '../../testing/open';
import { usePendingAccount } from './usePendingAccount';
import { usePendingApplication } from './usePendingApplication';

const account = { ...allAccountOption, isAllAccounts: false, key: 'k-1' };

test.each([
  [{ productType: 'SD', accountDetailType: 'TFSA' }, 'self-directed TFSA'],
  [{ productType: 'SORV', accountDetailType: 'SORV_RSP' }, 'Sorvest RSP'],
  [{ productType: 'ALL', accountDetailType: 'NewKind' }, '-- NewKind'],
  [{}, '-- --'],
])('an account %j is called "%s"', async (fields, expected) => {
  const Account = () => {
    const { productTypeText, accountTypeText } = usePendingAccount({
      account: { ...account, ...fields },
    });
    return <Typography>{`${productTypeText} ${accountTypeText}`}</Typography>;
  };
  await open({ Home: Account });
  expect(screen.getByText(expected)).toBeTruthy();
});

test.each([
  [{ productType: 'SD', applicationType: 'tfsa' }, 'self-directed TFSA'],
  [{ productType: 'ALL', applicationType: 'sorv_rrsp' }, ' RSP'],
  [{}, 'Sorvest account'],
])('an application %j is called "%s"', async (fields, expected) => {
  const Application = () => {
    const { productTypeText, accountTypeText } = usePendingApplication({
      account: { ...account, ...fields },
    });
    return <Typography testID="name">{`${productTypeText} ${accountTypeText}`}</Typography>;
  };
  await open({ Home: Application });
  expect(screen.getByTestId('name').props.children).toBe(expected);
});
