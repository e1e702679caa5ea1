export { GenericError } from '../feedback';
export { Help } from '../help';
export { SorvAlreadyInProgress } from '../sorv-in-progress';
export { ChangeAccountType } from './ChangeAccountType';
export { ChangeProductType } from './ChangeProductType';
export { DiscardApplication } from './DiscardApplication';
export { SaveAndFinishLater } from './SaveAndFinishLater';
