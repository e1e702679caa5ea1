export { ApplicationState, DEFAULT_APP_MODULE } from './applicationState';
export { DEFAULT_LOB, ParseResult } from './ParseResult';
export { EntryRoute, GACustomScreenNames, GAScreenNames, GlobalStacks, ProdRoute } from './routes';
