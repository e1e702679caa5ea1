import type { ViewStyle } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { space } from '../constants';
import { useSafeBoxInsets } from '../hooks/useSafeBoxInsets';
import {
  AnimatedShadowScrollView,
  type AnimatedShadowScrollViewProps,
} from '../scroll/AnimatedShadowScrollView';
import { ContentTitle } from './ContentTitle';
import { idOfPart, MODAL_SCREEN_ID, ModalSpacing } from './constants';
import { ModalHeader, type ModalHeaderProps } from './ModalHeader';

type Padding = ViewStyle['padding'] & (number | string);
type Paddings = { [Name in 'px' | 'pl' | 'pr' | 'py' | 'pt' | 'pb']?: Padding };

type ModalScrollScreenProps = AnimatedShadowScrollViewProps &
  Pick<ModalHeaderProps, 'title' | 'titleVariant' | 'onBack' | 'onClose'> &
  Paddings & {
    /** The large title of the content, which the header repeats once it has scrolled away. */
    contentTitle?: string;
  };

function useModalScreenStyle({
  px,
  pl,
  pr,
  py,
  pt,
  pb,
  hasFooter,
}: Paddings & { hasFooter: boolean }) {
  const { bottom } = useSafeBoxInsets();
  const contentContainerStyle: ViewStyle = {
    paddingHorizontal: px ?? ModalSpacing.content.px,
    paddingLeft: pl,
    paddingRight: pr,
    paddingVertical: py,
    paddingTop: pt,
    // The footer, where there is one, keeps clear of the phone's bar.
    paddingBottom: hasFooter ? (pb ?? space[8]) : typeof pb === 'string' ? pb : (pb ?? 0) + bottom,
  };
  return { contentContainerStyle };
}

export function ModalScrollScreen({
  contentTitle,
  title = contentTitle,
  titleVariant,
  onBack,
  onClose,
  testID,
  scrollY: given,
  HeaderComponent,
  FooterComponent,
  px,
  pl,
  pr,
  py,
  pt,
  pb,
  children,
  ...props
}: ModalScrollScreenProps) {
  const own = useSharedValue(0);
  const scrollY = given ?? own;
  const hasFooter = Boolean(FooterComponent);
  const { contentContainerStyle } = useModalScreenStyle({ px, pl, pr, py, pt, pb, hasFooter });
  const header = HeaderComponent ?? (
    <ModalHeader {...{ title, titleVariant, testID, onBack, onClose, scrollY }} />
  );
  return (
    <AnimatedShadowScrollView
      testID={idOfPart(testID, MODAL_SCREEN_ID.SCROLL)}
      scrollY={scrollY}
      HeaderComponent={header}
      FooterComponent={FooterComponent}
      contentContainerStyle={contentContainerStyle}
      {...props}
    >
      <ContentTitle
        contentTitle={contentTitle}
        px={px}
        testID={idOfPart(testID, MODAL_SCREEN_ID.CONTENT_TITLE)}
      />
      {children}
    </AnimatedShadowScrollView>
  );
}
