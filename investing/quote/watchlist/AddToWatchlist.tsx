import type { IconButtonProps } from '@tolvar/common-kit';

export type AddToWatchlistProps = {
  symbol?: string;
  securityUuid?: string;
  parentId?: string;
  size?: IconButtonProps['size'];
};

export const AddToWatchlist = (_: AddToWatchlistProps) => null;
