import { afterTransition, setTransitionRunning } from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  setTransitionRunning(false);
  jest.useRealTimers();
});

test('waits for the screen to arrive, and runs once', () => {
  const task = jest.fn();
  setTransitionRunning(true);
  afterTransition(task);
  jest.advanceTimersByTime(300);
  expect(task).not.toHaveBeenCalled();
  setTransitionRunning(false);
  jest.runAllTimers();
  expect(task).toHaveBeenCalledTimes(1);
});

test('does not wait for a movement that never ends', () => {
  const task = jest.fn();
  setTransitionRunning(true);
  afterTransition(task);
  jest.advanceTimersByTime(500);
  expect(task).toHaveBeenCalledTimes(1);
});

test('a cancelled task never runs', () => {
  const task = jest.fn();
  setTransitionRunning(true);
  afterTransition(task)();
  setTransitionRunning(false);
  jest.runAllTimers();
  expect(task).not.toHaveBeenCalled();
});
