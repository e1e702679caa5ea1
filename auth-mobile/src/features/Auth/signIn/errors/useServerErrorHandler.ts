import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { setError } from '../../store/authSlice';
import { selectSignInError } from '../../store/selectors';
import { useAuthDispatch } from '../../store/useAuthDispatch';
import { getTimeLeft } from './lockOut';

/** A timer can't wait longer and would end at once. */
const LONGEST_WAIT = 2 ** 31 - 1;

/** The latest sign-in error. One that tells of a lock-out goes away when that is over. */
export function useServerErrorHandler() {
  const serverError = useSelector(selectSignInError);
  const dispatch = useAuthDispatch();

  useEffect(() => {
    const lockOut = typeof serverError === 'string' ? undefined : serverError?.error_data;
    if (!lockOut?.user_locked) return;

    let timeout: ReturnType<typeof setTimeout>;
    const wait = () => {
      const left = getTimeLeft(lockOut.lockout_end);
      timeout = setTimeout(
        () => (left > LONGEST_WAIT ? wait() : dispatch(setError(null))),
        Math.min(left, LONGEST_WAIT),
      );
    };
    wait();
    return () => clearTimeout(timeout);
  }, [dispatch, serverError]);

  return { serverError };
}
