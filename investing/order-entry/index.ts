export { OrderCancel } from './cancel/OrderCancel';
export { OrderReview } from './review/OrderReview';
export { OrderEntrySetup } from './setup/OrderEntrySetup';
export { SuccessfulOrder } from './success/SuccessfulOrder';
