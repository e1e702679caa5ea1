import {
  useAppTheme,
  useBottomSheet,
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
  const { onLogOaaScreenView } = useInvestingOaaAnalytic();
  const { selectedProductType } = useOaaApplicationContext();
  const [isVisible, setIsVisible] = useState(false);
  const [type, setType] = useState<ApplicationType>();
  const { isLoading, openAccount } = useOpenAccount(goNext);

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
    onOpenPress: async () => type && openAccount(type),
  };
}

/** Goes on with the application in progress if it has the chosen type, else with a new one. */
function useOpenAccount(goNext: () => void) {
  const { onClose } = useBottomSheet();
  const { goTo } = useOaaNavigation();
  const { onTrack } = useAmplitude();
  const { onLogOaaEvent } = useInvestingOaaAnalytic();
  const { selectedProductType, selectedApplicationType, ...application } =
    useOaaApplicationContext();
  const [isLoading, setIsLoading] = useState(false);

  const track = (event: string, type: ApplicationType) =>
    onTrack(event, {
      [EventProperties.PRODUCT_TYPE]: formatProductTypeName(selectedProductType),
      [EventProperties.ACCOUNT_TYPE]: formatAccountTypeName(type),
    });

  async function create(type: ApplicationType) {
    application.setSelectedApplicationType(type);
    await application.createAccountApplication(type);
    track(OAAAmplitudeEventInput.APPLICATION_CREATED, type);
  }

  async function whileLoading(task: () => Promise<void>) {
    setIsLoading(true);
    try {
      await task();
    } catch {
      // The flow itself tells the client that it has failed.
      await onClose();
    } finally {
      setIsLoading(false);
    }
  }

  /** Called once the client has had the former application deleted. */
  function replaceApplication(type: ApplicationType) {
    application.setFurthestReachedRoute(OaaApplicationRoute.AccountTypeSelectionScreen);
    application.setIsAccountJustChanged(true);
    void whileLoading(async () => {
      await create(type);
      goNext();
    });
  }

  const openAccount = useSingleRun(async (type: ApplicationType) => {
    track(OAAAmplitudeEventInput.ACCOUNT_TYPE_SELECTED, type);
    if (selectedApplicationType && selectedApplicationType !== type) {
      await onClose();
      goTo(OaaModalRoute.ChangeAccountType, {
        onApplicationTypeChanged: () => replaceApplication(type),
      });
    } else {
      await whileLoading(async () => {
        if (!selectedApplicationType) await create(type);
        await onClose();
        goNext();
      });
    }
    onLogOaaEvent('oaa_account_selection_open', {
      product_type_id: type,
      link_text: `Open ${type} account`,
    });
  });

  return { isLoading, openAccount };
}
