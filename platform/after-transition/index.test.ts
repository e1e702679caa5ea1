import { afterTransition, transitionListeners } from '.';

const { transitionStart, transitionEnd } = transitionListeners;

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  transitionEnd();
  jest.useRealTimers();
});

test('waits for a screen that begins to move after the press, and runs once', () => {
  const task = jest.fn();
  afterTransition(task);
  jest.advanceTimersByTime(20);
  transitionStart();
  jest.advanceTimersByTime(300);
  expect(task).not.toHaveBeenCalled();
  transitionEnd();
  jest.runAllTimers();
  expect(task).toHaveBeenCalledTimes(1);
});

test('does not wait for a movement that never ends', () => {
  const task = jest.fn();
  transitionStart();
  afterTransition(task);
  jest.advanceTimersByTime(500);
  expect(task).toHaveBeenCalledTimes(1);
});

test('a cancelled task never runs', () => {
  const task = jest.fn();
  transitionStart();
  afterTransition(task)();
  transitionEnd();
  jest.runAllTimers();
  expect(task).not.toHaveBeenCalled();
});
