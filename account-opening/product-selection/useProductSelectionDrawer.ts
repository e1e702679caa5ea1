import { useAppTheme, useBottomSheet, useConstCallback, useFetchV2 } from '@tolvar/common-kit';
import { useRef, useState } from 'react';
import {
  EventProperties,
  formatProductTypeName,
  OAAAmplitudeEventInput,
  OaaManualGaTrackingScreenName,
  useAmplitude,
  useInvestingOaaAnalytic,
  useOutboundLink,
} from '../analytics';
import { getSorvAccountApplications } from '../api';
import { useOaaApplicationContext } from '../application/context';
import { useOaaNavigation } from '../application/navigation';
import { useOaaGenericErrorHandler } from '../feedback';
import {
  type AccountProductType,
  accountProductType,
  investingOaaConfig,
  OaaApplicationRoute,
  OaaModalRoute,
  supportedApplicationTypes,
} from '../model';

export function useProductSelectionDrawer() {
  const { colors } = useAppTheme();
  const { onClose } = useBottomSheet();
  const { onTrack } = useAmplitude();
  const { onLogOaaEvent, onLogOaaScreenView } = useInvestingOaaAnalytic();
  const { openInAppBrowser } = useOutboundLink();

  const [isVisible, setIsVisible] = useState(false);
  const [product, setProduct] = useState<AccountProductType>();
  const isSdProductType = product === accountProductType.SD;
  const [error, setError] = useState<unknown>();
  const { isChecking, findOtherApplication, chooseProduct } = useProductChoice();
  /** Set while a press is carried out. Closing the drawer aborts it. */
  const press = useRef<AbortController>(undefined);

  const onProductPress = useConstCallback(async () => {
    if (!product || press.current) return;
    press.current = new AbortController();
    const { signal } = press.current;
    onTrack(OAAAmplitudeEventInput.PRODUCT_TYPE_SELECTED, {
      [EventProperties.PRODUCT_TYPE]: formatProductTypeName(product),
    });
    setError(undefined);
    const [check] = await Promise.allSettled([findOtherApplication(product)]);
    if (signal.aborted) return;
    // Either way, the drawer closes before anything else opens.
    setIsVisible(false);
    await onClose();
    press.current = undefined;
    if (check.status === 'rejected') return setError(check.reason);
    chooseProduct(product, check.value);
    onLogOaaEvent('oaa_account_portfolio', { subcategory: product.toLowerCase() });
  });

  useOaaGenericErrorHandler({
    showGenericError: error,
    onRetryButtonPress: () => {
      setIsVisible(true);
      onProductPress();
    },
    onCloseButtonPress: () => {
      setError(undefined);
      setIsVisible(true);
    },
  });

  return {
    colors,
    isVisible,
    isSdProductType,
    drawerProductType: product,
    isLoadingAccountApplications: isChecking && !isSdProductType,
    onOpen: (opened: AccountProductType) => {
      setIsVisible(true);
      setProduct(opened);
      const { SelectSd, SelectSorv } = OaaManualGaTrackingScreenName;
      onLogOaaScreenView(opened === accountProductType.SD ? SelectSd : SelectSorv, {
        subcategory: opened.toLowerCase(),
      });
    },
    onClose,
    onClosed: () => {
      press.current?.abort();
      press.current = undefined;
      setIsVisible(false);
    },
    onProductPress,
    onOpenFeesDetails: () =>
      isSdProductType
        ? openInAppBrowser(investingOaaConfig.learnAboutSDFees, 'Learn about self-directed fees')
        : openInAppBrowser(investingOaaConfig.learnAboutSORVFees, 'Learn about Sorvest fees'),
  };
}

/** Leads to the account types, or first to an application that stands in the way. */
function useProductChoice() {
  const { goTo, goOn } = useOaaNavigation();
  const { applicationId, selectedProductType, ...application } = useOaaApplicationContext();
  const [{ isLoading: isChecking }, getSorvApplications] = useFetchV2(getSorvAccountApplications);

  /** Another application for Sorv has to be finished or thrown away first. */
  async function findOtherApplication(product: AccountProductType) {
    if (product !== accountProductType.SORV) return undefined;
    const [first] = await getSorvApplications();
    return first?.id === applicationId ? undefined : first;
  }

  function chooseProduct(
    product: AccountProductType,
    other: Awaited<ReturnType<typeof findOtherApplication>>,
  ) {
    if (other) {
      const { id: applicationUuid, applicationType } = other;
      return goOn(OaaModalRoute.SorvAlreadyInProgress, {
        applicationType,
        applicationUuid,
        isSupportedApplication:
          !!applicationType && supportedApplicationTypes.includes(applicationType),
      });
    }
    // Nothing is lost before there is an application.
    if (applicationId && selectedProductType && selectedProductType !== product) {
      return goOn(OaaModalRoute.ChangeProductType, {
        onProductTypeChanged: () => restartWith(product),
      });
    }
    application.setSelectedProductType(product);
    goOn(OaaApplicationRoute.AccountTypeSelectionScreen);
  }

  function restartWith(product: AccountProductType) {
    application.setSelectedProductType(product);
    application.setFurthestReachedRoute(OaaApplicationRoute.ProductSelectionScreen);
    application.setIsAccountJustChanged(true);
    goTo(OaaApplicationRoute.AccountTypeSelectionScreen);
  }
  return { isChecking, findOtherApplication, chooseProduct };
}
