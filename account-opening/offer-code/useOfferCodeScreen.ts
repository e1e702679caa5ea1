import { affiliateParams, useConstCallback, useFetchV2, useUpdateEffect } from '@tolvar/common-kit';
import { afterTransition } from '@tolvar/platform/after-transition';
import { useEffect, useRef, useState } from 'react';
import { PromoCodeErrorName, useInvestingOaaAnalytic } from '../analytics';
import { checkOfferCode, type OfferCodeInformation, putOfferCodeById } from '../api';
import { useOaaApplicationContext } from '../application/context';
import { useOaaNavigation } from '../application/navigation';
import { getNextStage } from '../application/stages';
import { useApplicationNameByType } from '../hooks';
import { LOCALES, t } from '../locales/keys';
import { OaaApplicationRoute, OfferCodeType } from '../model';
import { baseLocale, normalizeOfferCode, offerCodeField } from './constants';
import { findRefusal, isExpired } from './findRefusal';

/** The last answer, and the code that it was for. */
type CheckedOffer = OfferCodeInformation & { inputValue: string };

export function useOfferCodeScreen() {
  const { goTo, goOn } = useOaaNavigation();
  const {
    applicationId,
    applicationData,
    setApplicationData,
    selectedProductType: product,
    selectedApplicationType,
    isKycComplete,
    userHasOneOrMoreAccounts,
  } = useOaaApplicationContext();
  const accountType = useApplicationNameByType(selectedApplicationType);
  const onLog = useOfferCodeEvents();

  const [initialValues] = useState(() => ({
    [offerCodeField]: normalizeOfferCode(
      applicationData?.accountApplication.offerCode || affiliateParams?.offerCode || '',
    ),
  }));
  const [{ isLoading: isChecking }, check] = useFetchV2(checkOfferCode);
  const [, save] = useFetchV2(putOfferCodeById);
  const [offer, setOffer] = useState<CheckedOffer>();
  const [hasCheckFailed, setHasCheckFailed] = useState(false);
  const [isTermsAgreed, setIsTermsAgreed] = useState(false);
  const [isSubmitAttempted, setIsSubmitAttempted] = useState(false);
  const [saveError, setSaveError] = useState<unknown>();
  const typedCode = useRef('');

  const refusal = findRefusal(offer, { product, hasAccounts: userHasOneOrMoreAccounts });
  const errorMessage =
    refusal &&
    t(baseLocale.errors[refusal.key], {
      offerCode: offer?.Code,
      accountType,
      productType: product && t(baseLocale.errors.productType[product]),
      validProductType: refusal.validProduct && t(LOCALES.common.account[refusal.validProduct]),
    });
  const fieldError = getFieldError();
  const hasError = Boolean(errorMessage || fieldError);
  const hasTermsError = isSubmitAttempted && !isTermsAgreed;

  function getFieldError() {
    if (offer && !offer.Valid && !errorMessage) return t(baseLocale.errors.invalid);
    return hasCheckFailed ? t(baseLocale.errors.somethingWentWrong) : undefined;
  }

  // Each offer has terms of its own.
  useUpdateEffect(() => {
    setIsTermsAgreed(false);
    setIsSubmitAttempted(false);
  }, [offer?.Code]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: one event for each message.
  useEffect(() => {
    if (refusal) onLog.error(refusal.errorName, offer?.Code);
  }, [errorMessage]);
  const isTermsErrorAlone = hasTermsError && !hasError;
  // biome-ignore lint/correctness/useExhaustiveDependencies: one event for each time it appears.
  useEffect(() => {
    if (isTermsErrorAlone) onLog.error(PromoCodeErrorName.TncNotChecked, offer?.Code);
  }, [isTermsErrorAlone]);

  const onCodeTyped = useConstCallback((code: string) => {
    typedCode.current = code;
  });

  const validateOfferCode = useConstCallback(async (code: string) => {
    if (!selectedApplicationType) return;
    const [answer] = await Promise.allSettled([check(code, selectedApplicationType)]);
    // The client has gone on typing: another answer will follow.
    if (typedCode.current !== code) return;
    setHasCheckFailed(answer.status === 'rejected');
    if (answer.status === 'fulfilled') setOffer({ ...answer.value, inputValue: code });
  });

  const goToNextStage = (go: typeof goTo) =>
    go(getNextStage(OaaApplicationRoute.OfferCodeScreen, { productType: product, isKycComplete }));

  const apply = useConstCallback(async () => {
    setSaveError(undefined);
    const isAnswered = offer?.inputValue === typedCode.current;
    if (isChecking || hasError || !isTermsAgreed || !isAnswered) {
      setIsSubmitAttempted(true);
      if (hasError && !offer?.Valid && !offer?.Code && !isExpired(offer)) {
        onLog.error(PromoCodeErrorName.InvalidCode, offer?.inputValue);
      }
      return;
    }
    if (!applicationId) return;
    const { Code: offerCode, AffiliateId: id, AffiliateRefId: referenceId } = offer;
    try {
      await save(applicationId, { offerCode, affiliate: { id, referenceId } });
    } catch (error) {
      setSaveError(error);
      return;
    }
    if (applicationData) {
      // The field begins with it when the client comes back.
      const { accountApplication } = applicationData;
      setApplicationData({
        ...applicationData,
        accountApplication: { ...accountApplication, offerCode },
      });
    }
    goToNextStage(goOn);
    onLog.applied(offerCode);
  });

  const skip = useConstCallback(() => {
    setSaveError(undefined);
    goToNextStage(goTo);
    afterTransition(() => setOffer(undefined));
  });

  const termsUrl =
    offer?.DisclosureURL && offer.OfferType === OfferCodeType.AFFILIATE
      ? `${offer.DisclosureURL}${offer.Code ?? ''}`
      : offer?.DisclosureURL;

  return {
    initialValues,
    offerDescription: hasError ? undefined : offer?.OfferDescription,
    errorMessage,
    fieldError,
    hasError,
    terms:
      offer?.Valid && !hasError
        ? { url: termsUrl, isAgreed: isTermsAgreed, hasError: hasTermsError }
        : undefined,
    setIsTermsAgreed,
    saveError,
    onSubmit: (isSkipped: boolean) => (isSkipped ? skip : () => apply()),
    onTryAgain: apply,
    onChangeProduct: () => goTo(OaaApplicationRoute.ProductSelectionScreen),
    onCodeTyped,
    validateOfferCode,
  };
}

/** Nothing is logged before the client has chosen a type. */
export function useOfferCodeEvents() {
  const { selectedApplicationType } = useOaaApplicationContext();
  const { onLogOaaEvent } = useInvestingOaaAnalytic();
  const log = (event: string, params: { error_name?: string; values?: string }) => {
    if (selectedApplicationType) {
      onLogOaaEvent(event, { ...params, product_type_id: selectedApplicationType });
    }
  };
  return {
    error: (error_name: string, values = '') => log('oaa_promocode_error', { error_name, values }),
    applied: (values?: string) => log('oaa_promocode_apply', { values }),
  };
}
