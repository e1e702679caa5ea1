import { FeaturesState } from './features';

const rollout = {
  hasFeatureAvailable: (flag: string) => FeaturesState.features.hasFeatureAvailable(flag),
};

/** Components that should follow a change of the features are observers. */
export const useStaggeredRolloutFeature = () => rollout;
