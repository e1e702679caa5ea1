import {
  useAppTheme,
  useBottomSheet,
  useConstCallback,
  useSafeBoxInsets,
  useSingleRun,
  useTinyWindowSize,
} from '@tolvar/common-kit';
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import {
  EventProperties,
  formatAccountTypeName,
  formatProductTypeName,
  OAAAmplitudeEventInput,
  useAmplitude,
  useInvestingOaaAnalytic,
} from '../analytics';
import { useOaaApplicationContext } from '../application/context';
import { useOaaNavigation } from '../application/navigation';
import { t } from '../locales/keys';
import { type ApplicationType, OaaApplicationRoute, OaaModalRoute } from '../model';
import { ACCOUNT_TYPES, baseLocale } from './constants';

export type DrawerOptions = {
  /** Goes on once there is an application of the chosen type. */
  goNext: () => void;
};

const findRow = (type?: ApplicationType) =>
  Object.values(ACCOUNT_TYPES)
    .flat()
    .find(({ value }) => value === type);

export function useAccountApplicationTypeDrawer({ goNext }: DrawerOptions) {
  const { colors } = useAppTheme();
  const { onClose } = useBottomSheet();
  const { bottom: bottomInset } = useSafeBoxInsets(24);
  const { height } = useWindowDimensions();
  const isTinyScreen = useTinyWindowSize('height');
  const { goTo } = useOaaNavigation();
  const { onTrack } = useAmplitude();
  const { onLogOaaEvent, onLogOaaScreenView } = useInvestingOaaAnalytic();
  const {
    selectedProductType,
    selectedApplicationType,
    setSelectedApplicationType,
    createAccountApplication,
    setFurthestReachedRoute,
    setIsAccountJustChanged,
  } = useOaaApplicationContext();

  const [isVisible, setIsVisible] = useState(false);
  const [isLoading, setIsLoading] = useState(false);
  const [type, setType] = useState<ApplicationType>();

  const track = (event: string) =>
    onTrack(event, {
      [EventProperties.PRODUCT_TYPE]: formatProductTypeName(selectedProductType),
      [EventProperties.ACCOUNT_TYPE]: formatAccountTypeName(type),
    });

  const closeAndGoOn = async () => {
    await onClose();
    goNext();
  };

  const confirm = async (goOn: () => unknown, isCreated: boolean) => {
    if (!type) return;
    setIsLoading(true);
    setSelectedApplicationType(type);
    try {
      if (!isCreated) {
        await createAccountApplication(type);
        track(OAAAmplitudeEventInput.APPLICATION_CREATED);
      }
      await goOn();
    } catch {
      // The flow itself tells the client that it has failed.
      await onClose();
    } finally {
      setIsLoading(false);
    }
  };

  const onApplicationTypeChanged = useConstCallback(() => {
    setFurthestReachedRoute(OaaApplicationRoute.AccountTypeSelectionScreen);
    setIsAccountJustChanged(true);
    confirm(goNext, false);
  });

  const onOpenPress = useSingleRun(async () => {
    track(OAAAmplitudeEventInput.ACCOUNT_TYPE_SELECTED);
    if (selectedApplicationType && type && selectedApplicationType !== type) {
      await onClose();
      goTo(OaaModalRoute.ChangeAccountType, { onApplicationTypeChanged });
    } else {
      await confirm(closeAndGoOn, selectedApplicationType === type);
    }
    if (!type) return;
    onLogOaaEvent('oaa_account_selection_open', {
      product_type_id: type,
      link_text: `Open ${type} account`,
    });
  });

  return {
    colors,
    isVisible,
    isLoading,
    bottomInset,
    isTinyScreen,
    drawerHeader: selectedProductType ? t(baseLocale[selectedProductType].drawerHeader) : '--',
    maxContentSize: 0.7 * height,
    texts: findRow(type)?.texts,
    drawerApplicationType: type,
    onOpen: (opened: ApplicationType) => {
      setIsVisible(true);
      setType(opened);
      const row = findRow(opened);
      if (row) onLogOaaScreenView(row.screenName);
    },
    onClose,
    onClosed: () => setIsVisible(false),
    onOpenPress,
  };
}
