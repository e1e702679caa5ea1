import { useConstCallback } from '@tolvar/platform/const-callback';
import { useEffect, useSyncExternalStore } from 'react';

export const refreshEvents = { doRefresh: 'doRefresh' } as const;

type Progress = { isRefreshing: boolean; lastUpdated?: number };
/** Gives the time of its data where it knows it. */
type Loader = () => Promise<number | undefined>;

const AT_REST: Progress = { isRefreshing: false };

/** Loaders that reload together, and how far they are. */
class RefreshGroup {
  private readonly loaders = new Map<symbol, Loader>();
  private readonly subscribers = new Set<() => void>();
  private runs: symbol[] = [];
  private progress = AT_REST;

  getProgress = () => this.progress;

  subscribe = (subscriber: () => void) => {
    this.subscribers.add(subscriber);
    return () => {
      this.subscribers.delete(subscriber);
      this.forgetWhenUnused();
    };
  };

  /** Two loaders of the same name both run. */
  add(name: string, loader: Loader) {
    const key = Symbol(name);
    this.loaders.set(key, loader);
    return () => {
      this.loaders.delete(key);
      this.forgetWhenUnused();
    };
  }

  /** A refresh that comes during another one starts at once, since its reason may be newer data. */
  async emit(event: keyof typeof refreshEvents) {
    const run = Symbol(event);
    this.runs.push(run);
    this.set({ ...this.progress, isRefreshing: true });

    const results = await Promise.allSettled([...this.loaders.values()].map((load) => load()));
    const times = results.map((result) => (result.status === 'fulfilled' && result.value) || 0);

    if (!this.runs.includes(run)) return;
    this.runs = this.runs.filter((other) => other !== run);
    const lastUpdated = Math.max(0, ...times) || Date.now();
    this.set({ isRefreshing: this.runs.length > 0, lastUpdated });
  }

  /** A request of a session that has ended never settles, and the next client starts afresh. */
  private forgetWhenUnused() {
    if (this.loaders.size || this.subscribers.size) return;
    this.runs = [];
    this.progress = AT_REST;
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
  const load = useConstCallback(async () => {
    const result = await reload();
    return getTime?.(result);
  });
  useEffect(() => getEmitter(group).add(id, load), [group, id, load]);
}

export function useRefreshMaster(group: string) {
  const { subscribe, getProgress } = getEmitter(group);
  return useSyncExternalStore(subscribe, getProgress, getProgress);
}
