import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { useAtClosing, useScrollViewShadow } from '../../hooks/useScrollViewShadow';
import { type TestingIDs, useTestingIDs } from '../../test-ids/testingIds';
import { useFernlightProvider } from '../../theme/FernlightContext';
import { DialogContainer, type DialogContainerProps } from './DialogContainer';
import { DialogFooter, type DialogFooterProps } from './DialogFooter';
import { DialogHeader, type DialogHeaderProps } from './DialogHeader';

export type DialogProps = Omit<DialogContainerProps, 'children'> &
  Pick<DialogHeaderProps, 'dialogTitle' | 'titleAlignment' | 'HeaderIcon'> &
  Pick<DialogFooterProps, 'FooterButtons' | 'footerAlignment' | 'buttonsAlignment'> & {
    dialogBody?: ReactNode;
    isScrollEnabled?: boolean;
    testingIDs?: TestingIDs<'scrollContainer' | 'title' | 'iconContainer'>;
  };

/** A question or a message over the app, with up to two buttons. */
export function Dialog({
  show = false,
  dialogTitle,
  dialogBody,
  titleAlignment,
  HeaderIcon,
  FooterButtons,
  footerAlignment,
  buttonsAlignment,
  isScrollEnabled,
  testID,
  testingIDs,
  ...props
}: DialogProps) {
  const { sizes, surface, fdsColors } = useFernlightProvider().theme;
  const { showHeaderShadow, showFooterShadow, resetShadow, ...handlers } = useScrollViewShadow();
  const ids = useTestingIDs(testID, testingIDs, { scrollContainer: '{testID}-scroll-container' });
  useAtClosing(show, resetShadow);

  const hasHeader = !!dialogTitle || !!HeaderIcon;
  const canHide = isScrollEnabled !== false;
  const topRadius = hasHeader ? 0 : surface.borderRadius.s;
  const bottomRadius = FooterButtons ? 0 : surface.borderRadius.s;

  return (
    <DialogContainer {...props} show={show} testID={testID}>
      {hasHeader && (
        <DialogHeader
          dialogTitle={dialogTitle}
          titleAlignment={titleAlignment}
          HeaderIcon={HeaderIcon}
          shouldShowHeaderShadow={showHeaderShadow && canHide}
          testID={testID}
          testingIDs={{ title: testingIDs?.title, iconContainer: testingIDs?.iconContainer }}
        />
      )}
      <ScrollView
        {...ids?.scrollContainer}
        {...handlers}
        scrollEnabled={isScrollEnabled}
        scrollEventThrottle={4}
        style={{
          width: '100%',
          paddingHorizontal: sizes.s,
          backgroundColor: fdsColors.body100,
          borderTopLeftRadius: topRadius,
          borderTopRightRadius: topRadius,
          borderBottomLeftRadius: bottomRadius,
          borderBottomRightRadius: bottomRadius,
        }}
        contentContainerStyle={{
          paddingTop: hasHeader ? 0 : sizes.s,
          paddingBottom: FooterButtons ? 0 : sizes.s,
        }}
      >
        {dialogBody}
      </ScrollView>
      <DialogFooter
        FooterButtons={FooterButtons}
        footerAlignment={footerAlignment}
        buttonsAlignment={buttonsAlignment}
        shouldShowFooterShadow={showFooterShadow && canHide}
        testID={testID}
      />
    </DialogContainer>
  );
}
