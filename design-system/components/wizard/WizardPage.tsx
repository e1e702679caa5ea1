import { Children, type ComponentType, type ReactNode, useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type TestingIDs, useTestingIDs } from '../../test-ids/testingIds';
import { Typography } from '../../text/Typography';
import { useFernlightProvider } from '../../theme/FernlightContext';
import { Modal } from '../modal/Modal';
import { useWizardProvider } from './WizardProvider';

type WizardPageProps = {
  children?: ReactNode;
  /** The page's large title. */
  sectionName: string;
  /** Title of the menu. */
  wizardName: string;
  /** What the menu shows. */
  Stepper: ComponentType;
  MenuButtons: () => ReactNode;
  FooterButtons: () => ReactNode;
  testingIDs?: TestingIDs<'sectionTitle'>;
};

/** One page of a wizard: its section, its buttons, and the menu of all sections. */
export function WizardPage({
  children,
  sectionName,
  wizardName,
  Stepper,
  MenuButtons,
  FooterButtons,
  testingIDs,
}: WizardPageProps) {
  const { sizes } = useFernlightProvider().theme;
  const wizard = useWizardProvider();
  const ids = useTestingIDs(undefined, testingIDs, { sectionTitle: '' });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the title goes back once, when the page first shows
  useEffect(() => wizard.resetHeader(), []);

  return (
    <View style={{ flex: 1 }}>
      <ScrollView
        bounces={false}
        overScrollMode="never"
        scrollEventThrottle={4}
        onScroll={wizard.onScroll}
        onLayout={wizard.handleBodyLayout}
        onContentSizeChange={wizard.handleContentSizeChange}
        contentContainerStyle={{ flexGrow: 1 }}
      >
        <View style={{ padding: sizes.s }}>
          <Typography variant="DisplayS" role="heading" {...ids?.sectionTitle}>
            {sectionName}
          </Typography>
        </View>
        <View style={{ flexGrow: 1, paddingHorizontal: sizes.s }}>{children}</View>
        <WizardFooter FooterButtons={FooterButtons} />
      </ScrollView>
      <Menu
        isOpen={wizard.isMenuOpen}
        closeMenu={wizard.closeMenu}
        wizardName={wizardName}
        StepperComponent={Stepper}
        MenuButtons={MenuButtons}
      />
    </View>
  );
}

function WizardFooter({ FooterButtons }: Pick<WizardPageProps, 'FooterButtons'>) {
  const { sizes } = useFernlightProvider().theme;
  return (
    <View
      style={{
        flexGrow: 1,
        justifyContent: 'flex-end',
        marginTop: sizes.l,
        paddingHorizontal: sizes.s,
        paddingBottom: sizes.s,
      }}
    >
      <Column prefix="footer-button" gap={sizes.xxs}>
        {FooterButtons()}
      </Column>
    </View>
  );
}

type MenuProps = Pick<WizardPageProps, 'wizardName' | 'MenuButtons'> & {
  isOpen: boolean;
  closeMenu: () => void;
  StepperComponent: ComponentType;
};

function Menu({ isOpen, closeMenu, wizardName, StepperComponent, MenuButtons }: MenuProps) {
  const { sizes, surface, fdsColors } = useFernlightProvider().theme;
  const { bottom } = useSafeAreaInsets();
  return (
    <Modal
      variant="withTopBar"
      isModalOpen={isOpen}
      onRequestClose={closeMenu}
      animatedHeader={false}
      isScrollEnabled
      headerProps={{
        topBarTitle: wizardName,
        trailingIconProps: { iconName: 'clear', onPress: closeMenu },
      }}
      safeAreaProps={{ style: { marginBottom: -bottom } }}
      renderBody={() => (
        <View style={{ flex: 1, justifyContent: 'center' }}>
          <StepperComponent />
        </View>
      )}
      renderFooter={() => (
        <View
          style={{
            backgroundColor: fdsColors.body200,
            paddingTop: sizes.s,
            paddingHorizontal: sizes.s,
            paddingBottom: 2 * bottom + sizes.s,
            marginBottom: -bottom,
            borderBottomLeftRadius: surface.borderRadius.s,
            borderBottomRightRadius: surface.borderRadius.s,
          }}
        >
          <Column prefix="menu-button" gap={sizes.quark}>
            {MenuButtons()}
          </Column>
        </View>
      )}
    />
  );
}

const Column = ({ prefix, gap, children }: { prefix: string; gap: number; children: ReactNode }) =>
  Children.toArray(children).map((element, index) => (
    <View key={`${prefix}-${index}`} style={{ marginTop: index ? gap : 0 }}>
      {element}
    </View>
  ));
