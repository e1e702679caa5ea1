import type { FieldMiddlewareVariation } from '../model/rows';
import { ContainerFieldMiddlewareVariations } from './rows/containers';
import { DollarFieldMiddlewareVariations } from './rows/dollar';
import { ExecutedBracketMiddlewareVariations } from './rows/executedBracket';
import {
  DurationFieldMiddlewareVariations,
  GTDFieldMiddlewareVariations,
  OrderTypeFieldMiddlewareVariations,
  PriceFieldMiddlewareVariations,
} from './rows/orderTypes';
import { PriceTypeFieldMiddlewareVariations } from './rows/priceTypes';
import { OpenQuantityMiddlewareVariations, QuantityMiddlewareVariations } from './rows/quantities';
import { QuantityModeFieldMiddlewareVariations } from './rows/quantityMode';
import { RouteFieldMiddlewareVariations } from './rows/routes';
import { StrategyFieldMiddlewareVariations } from './rows/strategy';

/** How the rule of each field is made. Later rows refine what earlier ones built. */
export const FIELD_ROWS: readonly FieldMiddlewareVariation[] = [
  ...GTDFieldMiddlewareVariations,
  ...OrderTypeFieldMiddlewareVariations,
  ...PriceTypeFieldMiddlewareVariations,
  ...ExecutedBracketMiddlewareVariations,
  ...DurationFieldMiddlewareVariations,
  ...QuantityModeFieldMiddlewareVariations,
  ...RouteFieldMiddlewareVariations,
  ...OpenQuantityMiddlewareVariations,
  ...QuantityMiddlewareVariations,
  ...PriceFieldMiddlewareVariations,
  ...DollarFieldMiddlewareVariations,
  ...ContainerFieldMiddlewareVariations,
  ...StrategyFieldMiddlewareVariations,
];
