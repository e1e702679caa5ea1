import type {
  OrderAttachmentMode,
  OrderEntryObjectType,
  OrderMode,
  OrderType,
  Status,
} from './enums';
import type {
  BracketLegKey,
  OrderEntryData,
  OrderEntryFieldRule,
  OrderEntrySymbol,
  OrderStateContext,
} from './types';

/** What a row of a rule table knows about the field it is asked for. */
export type MiddlewareContext = {
  /** "quantity", or "profit.orderType" inside an exit leg. */
  path: string;
  propName: string;
  fieldType: OrderEntryObjectType;
  levelId: string | null;
  currentContext: OrderStateContext;
  currentSymbol: OrderEntrySymbol | null | undefined;
  orderMode: OrderMode;
  orderType: OrderType | null | undefined;
  status: Status | null | undefined;
  isModify: boolean;
  isPartial: boolean;
  isBracketOrder: boolean;
  isStrategyOrder: boolean;
  isMainOrder: boolean;
  bracketLegId: BracketLegKey | null;
  isLegRegularOrder: boolean;
  orderAttachmentMode: OrderAttachmentMode | null;
  data: unknown;
  modifyData: unknown;
  levelStateData: OrderEntryData;
  levelChangesData: OrderEntryData;
  mainOrderStateData: OrderEntryData;
  mainOrderModifyData: OrderEntryData | null;
  isIncomingChangesExist: boolean;
  isStatusNotModifiable: boolean;
  isAllOrNoneTrue: boolean;
  openLegStatus: Status | null;
  isValidStrategy: boolean;
};

/** What more is known when a change is mapped to the fields that follow it. */
export type PathMapContext = MiddlewareContext & {
  isStateFieldExist: boolean;
  isOrderTypeAllowed: boolean;
  isCurrentSymbolExist: boolean;
  isStateFieldReadOnly: boolean;
  allLegsIsRemoved: boolean;
};

type Condition<T> = T | null | readonly (T | null)[];
type Conditions<C> = {
  [key in Exclude<
    keyof C,
    'currentContext' | 'currentSymbol' | 'data' | `${string}Data`
  >]?: Condition<NonNullable<C[key]>>;
} & { modifyData?: Condition<string> };

/** Rows run by stage: `init`, those without a stage, `override`, `final`. */
type Stage = { init?: true; override?: true; final?: true };

export type FieldMiddlewareVariation = {
  case: string;
  decl: Conditions<MiddlewareContext> & Stage;
  /** Gives the new rule, or nothing to leave it as the rows before made it. */
  renderFn(
    rule: OrderEntryFieldRule | undefined,
    context: MiddlewareContext,
  ): OrderEntryFieldRule | undefined;
};

export type UpdateFieldMapVariation = {
  case: string;
  decl: Conditions<PathMapContext> & Stage;
  /** Gives the paths whose rules follow the change, or nothing. */
  renderFn(
    paths: readonly string[] | undefined,
    context: PathMapContext,
  ): readonly string[] | undefined;
};
