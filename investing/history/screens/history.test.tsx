import { fireEvent, screen } from '@testing-library/react-native';
import { fetchAccounts, setSelectedAccount } from '../../accounts/store/slice';
import { account, allAccounts } from '../../balances/testing/balances';
import { open } from '../../testing/open';
import { answerWith, createTestStore } from '../../testing/shell';
import { HistoryScreen } from './HistoryScreen';
import { TransactionDetails } from './TransactionDetails';

const PATH = 'GET /v2/brokerage-accounts-transactions';
const tfsa = account('TFSA');
const ofTfsa = `${PATH}/${tfsa.key}/transactions`;
const cad = (amount: number) => ({ amount, currencyCode: 'CAD' });

const sale = {
  transactionUuid: 'sale',
  account: { key: tfsa.key },
  transactionType: 'Trades',
  transactionDate: '2026-11-17T00:00:00-05:00',
  action: 'sell',
  symbol: ' ',
  description: 'Maplerow Rail',
  price: { amount: 40, currencyCode: 'USD' },
  quantity: 20,
  net: cad(795.05),
};
const exchange = {
  transactionUuid: 'exchange',
  account: { key: tfsa.key },
  transactionType: 'FX conversion',
  transactionDate: '2026-10-02T00:00:00-04:00',
  net: { amount: 588.16, currencyCode: 'USD' },
  fx: { baseCurrency: cad(800), averageRate: 0.7352 },
};
const groups = [
  { name: 'Trades', transactionCount: 1, transactionsTotals: [cad(795.05)], url: 'trades' },
];

async function show(answers: Parameters<typeof answerWith>[0]) {
  const asked = answerWith({
    [`${PATH}/summary`]: groups,
    [PATH]: { data: [sale, exchange], metadata: {} },
    ...answers,
  });
  const store = createTestStore();
  const accountOptions = [allAccounts, tfsa];
  store.dispatch({
    type: fetchAccounts.fulfilled.type,
    payload: { accounts: accountOptions, accountOptions },
  });
  store.dispatch(setSelectedAccount(allAccounts.key));
  await open({ History: HistoryScreen, TransactionDetails }, store);
  await screen.findByText('Trades');
  return asked;
}

const pickTfsa = async () => {
  await fireEvent.press(
    screen.getByTestId(
      'transaction-history-account-selector-with-scroll-account-selector-content-touchable',
    ),
  );
  await fireEvent.press(screen.getByText(/TFSA - 10000002/));
};
const switchView = () => fireEvent.press(screen.getByTestId('transaction-history-controls-switch'));
const FAILURE = /This information isn't available/;

test.each([
  ['totals', `${ofTfsa}/summary`, groups, 'Trades'],
  ['list', ofTfsa, { data: [sale], metadata: {} }, 'Maplerow Rail'],
])(
  'the %s of one account never stand under the name of another',
  async (view, path, answer, row) => {
    let replies = 0;
    await show({
      [path]: () => {
        replies += 1;
        return replies === 1 ? undefined : answer;
      },
    });
    if (view === 'list') await switchView();
    expect(await screen.findByText(row)).toBeOnTheScreen();
    await pickTfsa();
    expect(await screen.findByText(FAILURE)).toBeOnTheScreen();
    expect(screen.queryByText(row)).toBeNull();
  },
);

test('an open group lists its own kind, and a transaction opens in full', async () => {
  const asked = await show({ [`${ofTfsa}/sale`]: sale });
  await fireEvent.press(screen.getByText('Trades'));
  await fireEvent.press(await screen.findByText('Maplerow Rail'));
  expect(asked[1]?.params).toMatchObject({ limit: 20, transactionTypes: 'Trades' });
  expect(await screen.findByTestId('transaction-details-currency')).toHaveTextContent('CAD');
  expect(screen.queryByTestId('transaction-details-symbol')).toBeNull();
  for (const text of ['$795.05', 'Sell', '40.00', '20.00', 'Nov 17, 2026', '--']) {
    expect(screen.getAllByText(text).length).toBeGreaterThan(0);
  }
});

test('the list is cut into months, with an exchange told by its rate', async () => {
  const asked = await show({ [`${ofTfsa}/exchange`]: exchange });
  await switchView();
  expect(await screen.findByText('November')).toBeOnTheScreen();
  expect(asked.at(-1)?.params).toMatchObject({ limit: 40, transactionTypes: undefined });
  expect(screen.getByText('October')).toBeOnTheScreen();
  expect(screen.getByText('+$800.00')).toBeOnTheScreen();
  await fireEvent.press(screen.getByText('1 CAD : 0.7352 USD'));
  expect(await screen.findByText('FX Rate')).toBeOnTheScreen();
  expect(screen.queryByText('Transaction date')).toBeNull();
});

test.each([
  ['totals', `${ofTfsa}/summary`],
  ['list', ofTfsa],
])('a page of the network in the place of the %s is no empty history', async (view, path) => {
  await show({ [path]: () => '<html>Please sign in to this network</html>' });
  if (view === 'list') await switchView();
  await pickTfsa();
  expect(await screen.findByText(FAILURE)).toBeOnTheScreen();
});

test('what the service leaves out of a transaction is unknown', async () => {
  const { net: _, ...partial } = sale;
  await show({
    [`${PATH}/summary`]: [{ name: 'Trades', url: 'trades' }],
    [PATH]: { data: [partial] },
    [`${ofTfsa}/sale`]: partial,
  });
  await fireEvent.press(screen.getByText('Trades'));
  await fireEvent.press(await screen.findByText('Maplerow Rail'));
  expect(await screen.findByTestId('transaction-details-price')).toHaveTextContent('--');
});
