import { Icon, type IconProps } from '../../icons/Icon';
import { Text } from '../../text/Text';
import { styled } from '../../theme/styled';
import type { FernlightTheme } from '../../theme/types';

const getSmallPrint = ({ typography }: FernlightTheme) => ({
  fontFamily: typography.fontFamily.body.regular,
  fontSize: typography.fontSize.xxs,
  lineHeight: typography.lineHeight.xxs,
});

export const getBaseHelpTextStyle = (theme: FernlightTheme) => ({
  ...getSmallPrint(theme),
  color: theme.fdsColors.body600,
});

export const getBaseErrorMessageStyle = (theme: FernlightTheme) => ({
  ...getSmallPrint(theme),
  color: theme.fdsColors.danger500,
});

export const getBaseErrorMessageMargin = (showErrorIcon?: boolean) =>
  showErrorIcon ? { marginRight: 18, marginTop: -1 } : {};

export const Label = styled(Text)({
  styles: ({ typography, fdsColors, sizes }) => ({
    fontFamily: typography.fontFamily.body.regular,
    fontSize: typography.fontSize.xs,
    lineHeight: typography.lineHeight.xs,
    color: fdsColors.bodyContrast100,
    marginBottom: sizes.nano,
  }),
});

export const ErrorText = styled(Text)<{ showErrorIcon?: boolean }>({
  styles: (theme, { showErrorIcon }) => ({
    ...getBaseErrorMessageStyle(theme),
    ...getBaseErrorMessageMargin(showErrorIcon),
  }),
});

export const ErrorIcon = (props: Partial<IconProps>) => (
  <WarningSign name="errorOutline" {...props} />
);

const WarningSign = styled(Icon)({
  properties: ({ fdsColors }) => ({ size: 16, fill: fdsColors.danger500 }),
  styles: ({ sizes }) => ({ marginRight: sizes.nano }),
});

export const HelpText = styled(Text)({ styles: getBaseHelpTextStyle });
