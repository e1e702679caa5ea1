import { useFocusEffect } from '@react-navigation/native';
import {
  createContext,
  type ReactNode,
  useCallback,
  useContext,
  useEffect,
  useId,
  useMemo,
  useState,
} from 'react';
import { selectCurrentProductType } from '../accounts/store/selectors';
import { selectHintsEnabled } from '../education/selectors';
import { selectDiscreetModeFeature, selectDiscreetModeMaskEnabled } from '../preferences/selectors';
import { useAppSelector } from '../store/hooks';

type SharedProps = {
  /** A finger is on the chart of some page: nothing else may move under it. */
  hasActiveChart: boolean;
  hintsEnabled: boolean;
  /** Whether the client can hide amounts at all. */
  discreetModeFeature: boolean;
  /** Amounts are hidden now. */
  isDiscreet: boolean;
  currentProductType: string;
};

type ActiveChart = {
  activeChart: string | null;
  setActiveChart: (next: (current: string | null) => string | null) => void;
};

const SharedPropsContext = createContext<SharedProps & ActiveChart>({
  hasActiveChart: false,
  hintsEnabled: false,
  discreetModeFeature: true,
  isDiscreet: true,
  currentProductType: 'ALL',
  activeChart: null,
  setActiveChart: () => undefined,
});

/** What all pages of the home's slider have in common. */
export function SharedPropsProvider({ children }: { children: (props: SharedProps) => ReactNode }) {
  const [activeChart, setActiveChart] = useState<string | null>(null);
  const hintsEnabled = useAppSelector(selectHintsEnabled);
  const discreetModeFeature = useAppSelector(selectDiscreetModeFeature);
  const isDiscreet = useAppSelector(selectDiscreetModeMaskEnabled) && discreetModeFeature;
  const currentProductType = useAppSelector(selectCurrentProductType);
  // A chart that is covered while a finger is on it never hears of the finger again.
  useFocusEffect(useCallback(() => () => setActiveChart(null), []));
  const props = useMemo(
    () => ({
      hasActiveChart: activeChart !== null,
      hintsEnabled,
      discreetModeFeature,
      isDiscreet,
      currentProductType,
      activeChart,
      setActiveChart,
    }),
    [activeChart, hintsEnabled, discreetModeFeature, isDiscreet, currentProductType],
  );
  return <SharedPropsContext.Provider value={props}>{children(props)}</SharedPropsContext.Provider>;
}

export function useSharedProps() {
  const { activeChart, setActiveChart, ...props } = useContext(SharedPropsContext);
  const id = useId();
  const setChartActive = useCallback(
    (isActive: boolean) =>
      setActiveChart((current) => {
        if (isActive) return id;
        return current === id ? null : current;
      }),
    [setActiveChart, id],
  );
  useEffect(() => () => setChartActive(false), [setChartActive]);
  return {
    ...props,
    setChartActive,
    /** The finger is on the caller's own chart. */
    chartActive: activeChart === id,
    /** A chart shows its values while a finger is on it, also to a client who hides amounts. */
    isChartDiscreet: props.isDiscreet && !props.hasActiveChart,
  };
}
