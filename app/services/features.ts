import { makeAutoObservable } from 'mobx';
import type { HttpClient } from '../http/HttpClient';
import { toInstances } from '../http/HttpClientResponse';
import { onSignedOut } from '../session/session';

export const StatusEnum = {
  Inactive: 'Inactive',
  Active: 'Active',
  Canceled: 'Canceled',
  Paused: 'Paused',
  Completed: 'Completed',
} as const;

export const TargetEnum = { FirmWide: 'FirmWide', User: 'User', Percentage: 'Percentage' } as const;

export const StatusEnrollmentEnum = {
  NotEnrolled: 'NotEnrolled',
  Enrolled: 'Enrolled',
  Skipped: 'Skipped',
  OptedOut: 'OptedOut',
  Targeted: 'Targeted',
  NotTargeted: 'NotTargeted',
} as const;

type FeatureFields = {
  flag: string;
  status: string;
  target: string;
  enrollmentInformation: { status: string };
};

/** A feature that some clients get before others. */
export class Feature {
  readonly flag: string;
  readonly status: string;
  readonly target: string;
  readonly enrollmentInformation: { readonly status: string };

  constructor({ flag, status, target, enrollmentInformation }: FeatureFields) {
    this.flag = flag;
    this.status = status;
    this.target = target;
    this.enrollmentInformation = { status: enrollmentInformation.status };
    Object.freeze(this);
  }

  get isCompleted() {
    return this.status === StatusEnum.Completed;
  }

  get isActive() {
    return (
      this.status === StatusEnum.Active &&
      this.enrollmentInformation.status === StatusEnrollmentEnum.Enrolled
    );
  }

  get isAvailable() {
    return this.isCompleted || this.isActive;
  }
}

export class FeaturesCollection {
  readonly features: readonly Feature[];

  constructor(features: readonly Feature[] = []) {
    this.features = features;
  }

  hasFeatureAvailable(flag: string) {
    return this.features.some((feature) => feature.flag === flag && feature.isAvailable);
  }
}

class FeatureResponse {
  static only = ['flag', 'status', 'target', 'enrollmentInformation'];
  flag = '';
  status = '';
  target = '';
  enrollmentInformation?: { status: string };

  toFeature() {
    const { enrollmentInformation } = this;
    if (!enrollmentInformation) throw new Error('A feature came without its enrolment.');
    return new Feature({ ...this, enrollmentInformation });
  }
}

class FeaturesResponse {
  static convert = { features: (value: unknown) => toInstances(FeatureResponse, value) };
  features?: FeatureResponse[];

  toFeatures() {
    if (!this.features) throw new Error('The features are missing.');
    return new FeaturesCollection(this.features.map((feature) => feature.toFeature()));
  }
}

export interface FeaturesService {
  getFeatures(): Promise<FeaturesCollection>;
}

export class StaggeredRolloutService implements FeaturesService {
  private readonly client: HttpClient;

  constructor(client: HttpClient) {
    this.client = client;
  }

  async getFeatures() {
    const response = await this.client.request({
      method: 'get',
      path: '/v2/staggered-rollout/features',
    });
    if (!response.hasStatus(200)) return new FeaturesCollection();
    return response.getData(FeaturesResponse).toFeatures();
  }
}

const enrolled = (flag: string) =>
  new Feature({
    flag,
    status: StatusEnum.Active,
    target: TargetEnum.FirmWide,
    enrollmentInformation: { status: StatusEnrollmentEnum.Enrolled },
  });

/** For builds in which nothing is rolled out in steps. */
export class InMemoryStaggeredRolloutService implements FeaturesService {
  async getFeatures() {
    return new FeaturesCollection(['INVESTING', 'BANKING'].map(enrolled));
  }
}

export class ThrowStaggeredRolloutService implements FeaturesService {
  async getFeatures(): Promise<never> {
    throw new Error('Expected to use a concrete StaggeredRolloutService');
  }
}

class FeaturesStore {
  features = new FeaturesCollection();

  constructor() {
    makeAutoObservable(this, {}, { deep: false, autoBind: true });
  }

  setFeatures(features: FeaturesCollection) {
    this.features = features;
  }

  clearFeatures() {
    this.features = new FeaturesCollection();
  }
}

export const FeaturesState = new FeaturesStore();
onSignedOut(FeaturesState.clearFeatures);

export async function fetchFeatures(service: FeaturesService) {
  FeaturesState.setFeatures(await service.getFeatures());
}
