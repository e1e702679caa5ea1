import { Box, TypographyBox, useTinyWindowSize } from '@tolvar/common-kit';
import { type AnimationHandle, ThemedAnimationView } from '@tolvar/common-kit/animation';
import { Illustration } from '@tolvar/common-kit/illustrations';
import { useEffect, useRef } from 'react';
import { t } from '../locales/keys';
import type { Announcement } from './slides';

const ANNOUNCEMENT_CONTENT = {
  TITLE: 'announcement-content-title',
  DESCRIPTION: 'announcement-content-description',
} as const;

const TINY_ANIMATION_HEIGHT = 260;

type AnnouncementContentProps = Pick<Announcement, 'title' | 'description' | 'animation'> & {
  /** The slide is the one in view. */
  isActive: boolean;
  index: number;
};

function useAnnouncementContent(isActive: boolean) {
  const isTinyScreen = useTinyWindowSize('height');
  const lottieRef = useRef<AnimationHandle>(null);
  useEffect(() => {
    if (isActive) lottieRef.current?.play();
    else lottieRef.current?.reset();
  }, [isActive]);
  return { isTinyScreen, lottieRef };
}

export function AnnouncementContent({
  title,
  description,
  animation,
  isActive,
  index,
}: AnnouncementContentProps) {
  const { isTinyScreen, lottieRef } = useAnnouncementContent(isActive);
  return (
    <Box flex={1}>
      <TypographyBox
        variant={isTinyScreen ? 'DisplayXS' : 'DisplayS'}
        role="heading"
        textAlign="center"
        mb={12}
        testID={`${ANNOUNCEMENT_CONTENT.TITLE}-${index}`}
      >
        {t(title)}
      </TypographyBox>
      <TypographyBox textAlign="center" testID={`${ANNOUNCEMENT_CONTENT.DESCRIPTION}-${index}`}>
        {description ? t(description) : ' '}
      </TypographyBox>
      {animation ? (
        <Box
          flex={1}
          alignItems="center"
          justifyContent="center"
          maxHeight={isTinyScreen ? TINY_ANIMATION_HEIGHT : undefined}
        >
          <ThemedAnimationView ref={lottieRef} {...animation} loop />
        </Box>
      ) : (
        // As wide as the window.
        <Box flex={1} mx={-24} alignItems="center" justifyContent="center">
          <Illustration name="moneyGrowth" size="100%" />
        </Box>
      )}
    </Box>
  );
}
