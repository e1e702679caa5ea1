import { useEffect, useSyncExternalStore } from 'react';
import { useConstCallback } from '../hooks/useConstCallback';

export const refreshEvents = { doRefresh: 'doRefresh' } as const;

type Progress = { isRefreshing: boolean; lastUpdated?: number };
type Loader = { reload: () => unknown; getTime?: (result: never) => number };

/** Loaders that reload together, and how far they are. */
class RefreshGroup {
  private readonly loaders = new Map<symbol, Loader>();
  private readonly subscribers = new Set<() => void>();
  private progress: Progress = { isRefreshing: false };

  getProgress = () => this.progress;

  subscribe = (subscriber: () => void) => {
    this.subscribers.add(subscriber);
    return () => void this.subscribers.delete(subscriber);
  };

  /** Two loaders of the same name both run. */
  add(name: string, loader: Loader) {
    const key = Symbol(name);
    this.loaders.set(key, loader);
    return () => void this.loaders.delete(key);
  }

  async emit(_event: keyof typeof refreshEvents) {
    if (this.progress.isRefreshing) return;
    this.set({ ...this.progress, isRefreshing: true });
    const loaders = [...this.loaders.values()];
    const results = await Promise.allSettled(loaders.map(async ({ reload }) => reload()));
    const times = results.flatMap((result, index) => {
      const getTime = loaders[index]?.getTime;
      return result.status === 'fulfilled' && getTime ? [getTime(result.value as never)] : [];
    });
    // The time of the data themselves, where a loader knows it.
    const lastUpdated = Math.max(0, ...times) || Date.now();
    this.set({ isRefreshing: false, lastUpdated });
  }

  private set(progress: Progress) {
    this.progress = progress;
    for (const subscriber of this.subscribers) subscriber();
  }
}

const groups = new Map<string, RefreshGroup>();

export function getEmitter(name: string) {
  const group = groups.get(name) ?? new RefreshGroup();
  groups.set(name, group);
  return group;
}

/** Runs `reload` with every refresh of the group for as long as the component is there. */
export function useRefreshListener<Result>(
  id: string,
  reload: () => Result,
  group: string,
  getTime?: (result: Awaited<Result>) => number,
) {
  const run = useConstCallback(reload);
  const toTime = useConstCallback((result: Awaited<Result>) => getTime?.(result) ?? 0);
  const hasTime = !!getTime;
  useEffect(
    () => getEmitter(group).add(id, { reload: run, getTime: hasTime ? toTime : undefined }),
    [group, id, run, toTime, hasTime],
  );
}

export function useRefreshMaster(group: string) {
  const { subscribe, getProgress } = getEmitter(group);
  return useSyncExternalStore(subscribe, getProgress, getProgress);
}
