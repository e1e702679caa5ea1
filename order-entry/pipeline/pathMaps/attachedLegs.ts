import { OrderAttachmentMode } from '../../model/enums';
import type { UpdateFieldMapVariation } from '../../model/rows';

const path = ['profit', 'loss'] as const;

/** An exit leg of a position takes its bounds from what is held, not from a main order. */
export const AttachedLegsUpdateFieldMapVariations: readonly UpdateFieldMapVariation[] = [
  {
    case: 'bound the quantity of a leg that is being attached',
    decl: { path, orderAttachmentMode: OrderAttachmentMode.createBoAttachment },
    renderFn: (_, { path: leg, data }) => (data ? [`${leg}.quantity`] : undefined),
  },
  {
    case: 'bound the open quantity of an attached leg',
    decl: { path, orderAttachmentMode: OrderAttachmentMode.updateBoAttachment },
    renderFn: (_, { path: leg, data }) => (data ? [`${leg}.openQuantity`] : undefined),
  },
];
