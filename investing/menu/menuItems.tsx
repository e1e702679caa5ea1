import { Icon, type IconProps } from '@tolvar/design-system';
import { isOn } from '@tolvar/platform/build-settings';
import { DevRoute, ProdRoute } from '../model/routes';

type DrawingProps = Pick<IconProps, 'fill' | 'width' | 'height'>;

const SvgGiftOpenOutline = (props: DrawingProps) => <Icon name="giftOpenOutline" {...props} />;
const SvgLimitPrice = (props: DrawingProps) => <Icon name="limitPrice" {...props} />;
const SvgVisibilityOff = (props: DrawingProps) => <Icon name="visibilityOffOutlined" {...props} />;

export const hasDevSettings = () => isOn('DEV_SETTINGS_MENU');

/** What investing adds to the menu. */
export const getMenuItems = () => [
  {
    labelTranslationKey: 'drawer.referralCode',
    routeName: ProdRoute.ReferralCode,
    icon: SvgGiftOpenOutline,
    testID: 'engine-drawer-content-referral-code',
  },
  {
    labelTranslationKey: 'drawer.aboutInvestmentProducts',
    routeName: ProdRoute.InvestmentProductsStack,
    icon: SvgLimitPrice,
    testID: 'engine-drawer-content-investment-products',
  },
  ...(hasDevSettings()
    ? [
        {
          labelTranslationKey: 'Dev Settings',
          routeName: DevRoute.Dev,
          icon: SvgVisibilityOff,
          testID: 'engine-drawer-content-dev-settings',
        },
      ]
    : []),
];
