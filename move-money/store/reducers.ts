import { moveMoneyPersistSlice } from './persistSlice';
import { moveMoneySlice } from './slice';

export const moveMoney = moveMoneySlice.reducer;
export const moveMoneyPersist = moveMoneyPersistSlice.reducer;

export default { moveMoney, moveMoneyPersist };
