import { OrderEntryObjectType } from '../model/enums';
import type { OrderEntryFieldRule, OrderEntryFields } from '../model/types';

export const ContainerFieldHelper = {
  buildContainerRules: (
    children: OrderEntryFields = {},
    rule: OrderEntryFieldRule = {},
  ): OrderEntryFieldRule => ({
    ...rule,
    type: OrderEntryObjectType.Container,
    children,
  }),
};
