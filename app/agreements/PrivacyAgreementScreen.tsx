import { Box, TypographyBox } from '@tolvar/common-kit';
import type { DocumentStatus } from '@tolvar/common-kit/document-page';
import { Button, Typography, useFernlightProvider } from '@tolvar/design-system';
import { useState } from 'react';
import { Animated } from 'react-native';
import { links } from '../model/links';
import { LOCALES, t } from '../translations/keys';
import { AgreementPage } from './AgreementPage';
import { useAgreementAnimation } from './useAgreementAnimation';
import { usePrivacyAgreement } from './usePrivacyAgreement';

const texts = LOCALES.agreements.privacyAgreement;

const AnimatedTypography = Animated.createAnimatedComponent(Typography);

const FOOTER_HEIGHT = 80;

/** Can be agreed to once it has been read to its end. */
export function PrivacyAgreementScreen() {
  const { fontFamily } = useFernlightProvider().theme.typography;
  const { isAnswering, onUpdatePrivacyAgreementConsent } = usePrivacyAgreement();
  const reading = useAgreementAnimation();
  const [hasFailed, setHasFailed] = useState(false);

  const canSkip = reading.isBottomReached || hasFailed;

  const onStatus = (status: DocumentStatus) => {
    reading.setIsWebviewLoading(status === 'loading');
    setHasFailed(status === 'failed');
    if (status === 'failed') reading.setIsBottomReached(false);
  };

  return (
    <AgreementPage
      agreementUrl={links.privacyAgreementUrl}
      isAnswering={isAnswering}
      isRaised={reading.isContentScrolled}
      hasFade={!canSkip}
      onScroll={reading.onWebviewScroll}
      onStatus={onStatus}
      testID="privacy-agreement"
      title={
        <AnimatedTypography
          variant="DisplayS"
          role="heading"
          style={{ fontFamily: fontFamily.heading.bold, fontSize: reading.animatedTitleSize }}
        >
          {t(texts.title)}
        </AnimatedTypography>
      }
      footer={
        <Box
          height={FOOTER_HEIGHT}
          px={24}
          flexDirection="row"
          alignItems="center"
          justifyContent={canSkip ? 'flex-end' : 'space-between'}
        >
          {canSkip ? (
            <Button
              variant="Secondary"
              widthSize="padding"
              title={t(texts.footer.skipButton)}
              onPress={() => onUpdatePrivacyAgreementConsent('skipped')}
              testID="privacy-agreement-skip"
            />
          ) : (
            <TypographyBox variant="BodyS" fontStyle="italic">
              {t(texts.footer.message)}
            </TypographyBox>
          )}
          {!hasFailed && (
            <Button
              widthSize="padding"
              title={t(texts.footer.agreeButton)}
              isDisabled={!reading.isBottomReached}
              onPress={() => onUpdatePrivacyAgreementConsent('accepted')}
              style={{ marginLeft: 12 }}
              testID="privacy-agreement-agree"
            />
          )}
        </Box>
      }
    />
  );
}
