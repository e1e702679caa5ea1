import type { SecuritySearchItem } from '../market-data/replies';
import { useModalScreen } from '../model/navigation';
import { setRecentNewsSearchPreference } from '../preferences/changes';
import { selectRecentNewsSymbolSearches } from '../preferences/selectors';
import { useAppSelector } from '../store/hooks';
import { useRemember } from './useRemember';

export function useNewsSearch({ onSave }: { onSave?: (symbol: string) => void }) {
  const { closeModal } = useModalScreen();
  const recentSearches = useAppSelector(selectRecentNewsSymbolSearches);
  const remember = useRemember(setRecentNewsSearchPreference);
  return {
    recentSearches,
    handleCancel: () => closeModal(),
    onPress(item: SecuritySearchItem) {
      remember(item);
      onSave?.(item.symbol);
      closeModal();
    },
  };
}
