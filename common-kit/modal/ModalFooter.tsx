import { Box, type BoxProps } from '../boxes/Box';
import { useSafeBoxInsets } from '../hooks/useSafeBoxInsets';
import { ModalSpacing } from './constants';

/** Above the content and its shadows. */
const Z_INDEX = 10_000_000;

export function ModalFooter({
  px = ModalSpacing.content.px,
  pt = ModalSpacing.footer.py,
  pb = ModalSpacing.footer.py,
  ...props
}: BoxProps) {
  const { bottom, hasBottomNotch } = useSafeBoxInsets();
  return <Box px={px} pt={pt} pb={hasBottomNotch ? bottom : pb} zIndex={Z_INDEX} {...props} />;
}
