export { getEmitter, refreshEvents, useRefreshListener, useRefreshMaster } from './groups';
export { RefreshControl, type RefreshControlProps, useRefreshControl } from './RefreshControl';
export { RefreshControlView, useRefreshControlView } from './RefreshControlView';
export { useCatchUp } from './useCatchUp';
