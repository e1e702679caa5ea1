export {
  OaaFeatureToggleContext,
  OaaFeatureToggleProvider,
  useOaaFeatureToggleContext,
} from './featureToggles';
export { useStaggeredRollout } from './useStaggeredRollout';
