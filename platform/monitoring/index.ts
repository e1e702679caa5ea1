import { recordEvent } from '../test-hooks';

// Real-user and performance monitoring go here.

type Attributes = Record<string, unknown>;

export type MonitoringSettings = {
  clientToken: string;
  environment: string;
  applicationId: string;
  sessionSamplingRate: number;
};

export async function start({ environment, sessionSamplingRate }: MonitoringSettings) {
  recordEvent('monitoring', 'start', { environment, sessionSamplingRate });
}

export async function startView(name: string) {
  recordEvent('monitoring', 'startView', name);
}

export async function addEvent(name: string, attributes: Attributes = {}) {
  recordEvent('monitoring', name, attributes);
}

export async function startAction(name: string, attributes: Attributes = {}) {
  recordEvent('monitoring', 'startAction', { name, ...attributes });
}

export async function stopAction(name: string, attributes: Attributes = {}) {
  recordEvent('monitoring', 'stopAction', { name, ...attributes });
}

export async function setPerformanceCollectionEnabled(isEnabled: boolean) {
  recordEvent('monitoring', 'setPerformanceCollectionEnabled', isEnabled);
}

export type HttpMetric = {
  start: () => void;
  setStatus: (status: number) => void;
  setContentType: (type: string) => void;
  stop: () => void;
};

/** One request as the performance service measures it. What follows a "?" may name a client. */
export function createHttpMetric(method: string, url = ''): HttpMetric {
  const metric: { status?: number; contentType?: string; started: number } = { started: 0 };
  return {
    start: () => {
      metric.started = Date.now();
    },
    setStatus: (status) => {
      metric.status = status;
    },
    setContentType: (type) => {
      metric.contentType = type;
    },
    stop: () =>
      recordEvent('monitoring', 'http', {
        method,
        url: url.replace(/[?#].*$/s, ''),
        contentType: metric.contentType,
        status: metric.status,
        milliseconds: Date.now() - metric.started,
      }),
  };
}
