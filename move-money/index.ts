export { moveMoneyApiClient } from './api/client';
export { InstantDepositMethod } from './model/constants';
export { MoveMoneyExitType } from './model/exitType';
export { MoveMoneyRoute, moveMoneyRoutes } from './model/routes';
export { MoveMoneyRouter as MoveMoneyStack } from './navigation/MoveMoneyRouter';
export { moveMoney, moveMoneyPersist } from './store/reducers';
