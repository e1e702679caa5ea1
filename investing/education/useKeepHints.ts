import { useMount } from '@tolvar/common-kit';
import { useAppDispatch } from '../store/hooks';
import { setKeepHints } from './slice';

/** Leaves the hints of the screen below on while this one covers it. */
export function useKeepHints() {
  const dispatch = useAppDispatch();
  useMount(() => {
    dispatch(setKeepHints(true));
    return () => void dispatch(setKeepHints(false));
  });
}
