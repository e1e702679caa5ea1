export type SecurityOrdersProps = { symbol?: string; securityUuid: string; parentId?: string };

export const SecurityOrders = (_: SecurityOrdersProps) => null;
