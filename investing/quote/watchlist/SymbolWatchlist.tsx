import { getTestId, IconButton, type IconButtonProps } from '@tolvar/common-kit';
import { baseId, useAddToWatchlist } from './useAddToWatchlist';

type SymbolWatchlistProps = {
  symbol?: string;
  securityUuid?: string;
  parentId?: string;
  size?: IconButtonProps['size'];
};

/** A star, filled while the client follows the security. */
export function SymbolWatchlist({ symbol, securityUuid, parentId, size }: SymbolWatchlistProps) {
  const { colors, isWatchListed, onStarClick } = useAddToWatchlist(symbol, securityUuid);
  return (
    <IconButton
      iconName={isWatchListed ? 'starSolid' : 'starOutline'}
      iconColor={isWatchListed ? colors.yellow.lvl5 : undefined}
      size={size}
      onPress={onStarClick}
      testID={getTestId({ parentId, baseId, id: isWatchListed ? 'remove' : '' })}
    />
  );
}
