import { Illustration, type IllustrationName } from '@tolvar/common-kit/illustrations';

const PICTURES = {
  LiquidAssets: 'liquidAssets',
  FixedAssets: 'fixedAssets',
  Liabilities: 'liabilities',
  TotalNetWorth: 'totalNetWorth',
} as const satisfies Record<string, IllustrationName>;

export const NetWorthIcons = ({ name }: { name: keyof typeof PICTURES }) => (
  <Illustration name={PICTURES[name]} size={56} />
);
