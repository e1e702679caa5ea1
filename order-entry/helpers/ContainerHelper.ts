const CONTAINERS: ReadonlySet<string> = new Set(['profit', 'loss', 'strategyLegs']);

export const ContainerHelper = {
  isContainerKey: (name: string) => CONTAINERS.has(name),
};
