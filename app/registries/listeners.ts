import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import type { ApplicationState } from '../model/applicationState';
import type { Services } from '../services/services';

type ListenerOptions = {
  applicationContext: typeof ApplicationState;
  servicesContext: Services;
  /** Takes the asynchronous actions of every line of business, whatever state they read. */
  dispatch: ThunkDispatch<never, unknown, UnknownAction>;
};

/** What a line of business extends to react to events of the shell. */
export abstract class Listener {
  protected readonly applicationContext: ListenerOptions['applicationContext'];
  protected readonly servicesContext: ListenerOptions['servicesContext'];
  protected readonly dispatch: ListenerOptions['dispatch'];

  constructor({ applicationContext, servicesContext, dispatch }: ListenerOptions) {
    this.applicationContext = applicationContext;
    this.servicesContext = servicesContext;
    this.dispatch = dispatch;
  }

  abstract setListener(): void;
  abstract unsetListener(): void;
}

type ListenerClass = new (options: ListenerOptions) => Listener;

let classes: ListenerClass[] = [];

export const ListenersManager = {
  clear() {
    classes = [];
  },
  add: (list: ListenerClass[]) => void classes.push(...list),
  getListeners: () => classes,
};
