import { Box, IconButton, TypographyBox } from '@tolvar/common-kit';
import Animated from 'react-native-reanimated';
import { FractionalBadge } from '../../fractional-shares/FractionalBadge';
import { type FractionalBannerProps, useFractionalBanner } from './useFractionalBanner';

export const FRACTIONAL_BANNER_ID = {
  TEXT: 'fractional-banner-text',
  CLOSE_BUTTON: 'fractional-banner-close-button',
} as const;

/** Tells whether parts of a share can be traded, until the client closes it: then a badge is left. */
export function FractionalBanner(props: FractionalBannerProps) {
  return props.isTradable ? <Banner {...props} /> : null;
}

function Banner(props: FractionalBannerProps) {
  const { bannerContent, isBannerVisible, onCloseBanner, onLayout, styles } =
    useFractionalBanner(props);
  const { text, backgroundColor, textColor, iconColor } = bannerContent;
  return (
    <Animated.View style={styles.outer}>
      <Animated.View style={styles.clipping}>
        <Box flexDirection="row" bg={backgroundColor} onLayout={onLayout}>
          <Animated.View style={styles.badge}>
            <FractionalBadge
              onPress={props.onBadgePress}
              disabled={isBannerVisible}
              isFractionalSharesEligible={props.isFractionalSharesEligible}
            />
          </Animated.View>
          <Animated.View style={styles.content}>
            <TypographyBox
              variant="Note"
              color={textColor}
              flex={1}
              testID={FRACTIONAL_BANNER_ID.TEXT}
            >
              {text}
            </TypographyBox>
            {isBannerVisible && (
              <IconButton
                iconName="clear"
                size={24}
                iconColor={iconColor}
                onPress={onCloseBanner}
                testID={FRACTIONAL_BANNER_ID.CLOSE_BUTTON}
              />
            )}
          </Animated.View>
        </Box>
      </Animated.View>
    </Animated.View>
  );
}
