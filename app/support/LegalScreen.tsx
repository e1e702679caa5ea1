import { getTestId, useInAppBrowser } from '@tolvar/common-kit';
import { MenuListItem } from '@tolvar/common-kit/shell-widgets';
import { translate } from '@tolvar/common-kit/translation';
import { Icon } from '@tolvar/design-system';
import { links } from '../model/links';
import { RoutesManager } from '../registries/routesManager';
import { LOCALES, t } from '../translations/keys';
import { MenuScreen } from './MenuScreen';

const texts = LOCALES.menu.settings.legal;

const baseId = 'engine-drawer-content';
const launch = <Icon name="launch" size={24} />;

/** The documents of each line of business, and the agreement about the app itself. */
export function LegalScreen() {
  const { openInAppBrowser } = useInAppBrowser();
  return (
    <MenuScreen title={t(texts.title)} headerId={`${baseId}-legal`} listId={baseId}>
      {RoutesManager.getLegals().flatMap(({ appModule, configs }) =>
        configs.map(({ labelTranslationKey, url, testID }, index) => (
          <MenuListItem
            key={`${appModule} ${url}`}
            name={translate(labelTranslationKey, { ns: appModule })}
            suffix={launch}
            onPress={() => openInAppBrowser(url)}
            testId={
              testID ?? getTestId({ baseId, index, id: `dialog-legal-hyperlink-${appModule}` })
            }
          />
        )),
      )}
      <MenuListItem
        name={t(texts.legal)}
        suffix={launch}
        onPress={() => openInAppBrowser(links.legalAgreementUrl)}
        testId="dialog-legal-hyperlink"
      />
    </MenuScreen>
  );
}
