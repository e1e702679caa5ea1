/** Turns a selector with an argument into one that is given its argument first. */
export const currySelector =
  <State, Argument, Result>(select: (state: State, argument: Argument) => Result) =>
  (argument: Argument) =>
  (state: State) =>
    select(state, argument);
