import { affiliateParams, useConstCallback, useFetch, useUpdateEffect } from '@tolvar/common-kit';
import { afterTransition } from '@tolvar/platform/after-transition';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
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

export function useOfferCodeScreen() {
  const { goTo, goOn } = useOaaNavigation();
  const {
    applicationId,
    applicationData,
    setApplicationData,
    selectedProductType: productType,
    isKycComplete,
  } = useOaaApplicationContext();
  const log = useOfferCodeEvents();
  const [initialValues] = useState(() => ({
    [offerCodeField]: normalizeOfferCode(
      applicationData?.accountApplication.offerCode || affiliateParams?.offerCode || '',
    ),
  }));
  const { offer, hasCheckFailed, isForTypedCode, forgetOffer, ...check } = useOfferCheck();
  const errorMessage = useRefusalMessage(offer);
  const fieldError = getFieldError();
  const hasError = Boolean(errorMessage || fieldError);
  const { terms, setIsTermsAgreed, askForTerms } = useTerms(offer, hasError);
  const [saveError, setSaveError] = useState<unknown>();

  function getFieldError() {
    if (offer && !offer.Valid && !errorMessage) return t(baseLocale.errors.invalid);
    return hasCheckFailed ? t(baseLocale.errors.somethingWentWrong) : undefined;
  }

  const goToNextStage = (go: typeof goTo) =>
    go(getNextStage(OaaApplicationRoute.OfferCodeScreen, { productType, isKycComplete }));

  const apply = useConstCallback(async () => {
    setSaveError(undefined);
    if (!offer || !isForTypedCode() || hasError || !terms.isAgreed) {
      askForTerms();
      if (hasError && !offer?.Valid && !offer?.Code && !isExpired(offer)) {
        log.error(PromoCodeErrorName.InvalidCode, offer?.inputValue);
      }
      return;
    }
    if (!applicationId) return;
    try {
      await save(applicationId, offer);
    } catch (error) {
      setSaveError(error);
      return;
    }
    goToNextStage(goOn);
    log.applied(offer.Code);
  });

  async function save(id: string, { Code: offerCode, ...offer }: OfferCodeInformation) {
    const affiliate = { id: offer.AffiliateId, referenceId: offer.AffiliateRefId };
    await putOfferCodeById(id, { offerCode, affiliate });
    if (!applicationData) return;
    // The field begins with it when the client comes back.
    const accountApplication = { ...applicationData.accountApplication, offerCode };
    setApplicationData({ ...applicationData, accountApplication });
  }

  const skip = useConstCallback(() => {
    setSaveError(undefined);
    goToNextStage(goTo);
    afterTransition(forgetOffer);
  });

  return {
    ...check,
    initialValues,
    offerDescription: hasError ? undefined : offer?.OfferDescription,
    errorMessage,
    fieldError,
    hasError,
    terms: offer?.Valid && !hasError ? terms : undefined,
    setIsTermsAgreed,
    saveError,
    onSubmit: (isSkipped: boolean) => (isSkipped ? skip : () => apply()),
    onTryAgain: apply,
    onChangeProduct: () => goTo(OaaApplicationRoute.ProductSelectionScreen),
  };
}

/** The last answer, and the code that it was for. */
type CheckedOffer = OfferCodeInformation & { inputValue: string };

/** Asks the firm about the code in the field. */
function useOfferCheck() {
  const { selectedApplicationType } = useOaaApplicationContext();
  const [{ isLoading }, check] = useFetch(checkOfferCode);
  const [offer, setOffer] = useState<CheckedOffer>();
  const [hasCheckFailed, setHasCheckFailed] = useState(false);
  const typedCode = useRef('');

  const onCodeTyped = useConstCallback((code: string) => {
    typedCode.current = code;
  });
  const validateOfferCode = useConstCallback(async (code: string) => {
    if (!selectedApplicationType) return;
    const answer = await check(code, selectedApplicationType);
    // The client has gone on typing: another answer will follow.
    if (typedCode.current !== code) return;
    setHasCheckFailed(!answer);
    if (answer) setOffer({ ...answer, inputValue: code });
  });

  return {
    offer,
    hasCheckFailed,
    /** If not, the client has typed another code since, or it is being checked again. */
    isForTypedCode: () => !isLoading && offer?.inputValue === typedCode.current,
    forgetOffer: () => setOffer(undefined),
    onCodeTyped,
    validateOfferCode,
  };
}

/** Why the client can't use an offer that the firm knows. Logged once for each message. */
function useRefusalMessage(offer?: CheckedOffer) {
  const flow = useOaaApplicationContext();
  const product = flow.selectedProductType;
  const accountType = useApplicationNameByType(flow.selectedApplicationType);
  const log = useOfferCodeEvents();
  const refusal = findRefusal(offer, { product, hasAccounts: flow.userHasOneOrMoreAccounts });
  const message =
    refusal &&
    t(baseLocale.errors[refusal.key], {
      offerCode: offer?.Code,
      accountType,
      productType: product && t(baseLocale.errors.productType[product]),
      validProductType: refusal.validProduct && t(LOCALES.common.account[refusal.validProduct]),
    });

  const onRefused = useEffectEvent(() => refusal && log.error(refusal.errorName, offer?.Code));
  useEffect(() => {
    if (message) onRefused();
  }, [message]);
  return message;
}

/** Each offer has terms of its own, to which the client agrees before it is saved. */
function useTerms(offer: CheckedOffer | undefined, hasOtherError: boolean) {
  const log = useOfferCodeEvents();
  const [isAgreed, setIsTermsAgreed] = useState(false);
  const [isAsked, setIsAsked] = useState(false);
  useUpdateEffect(() => {
    setIsTermsAgreed(false);
    setIsAsked(false);
  }, [offer?.Code]);

  const hasError = isAsked && !isAgreed;
  const isErrorAlone = hasError && !hasOtherError;
  const onMissing = useEffectEvent(() => log.error(PromoCodeErrorName.TncNotChecked, offer?.Code));
  useEffect(() => {
    if (isErrorAlone) onMissing();
  }, [isErrorAlone]);

  const { DisclosureURL: page, OfferType, Code = '' } = offer ?? {};
  const url = page && OfferType === OfferCodeType.AFFILIATE ? `${page}${Code}` : page;
  return {
    terms: { url, isAgreed, hasError },
    setIsTermsAgreed,
    askForTerms: () => setIsAsked(true),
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
