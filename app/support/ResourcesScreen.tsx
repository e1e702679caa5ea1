import { useInAppBrowser } from '@tolvar/common-kit';
import { MenuListItem } from '@tolvar/common-kit/shell-widgets';
import { translate } from '@tolvar/common-kit/translation';
import { Icon } from '@tolvar/design-system';
import { links } from '../model/links';
import { RoutesManager } from '../registries/routesManager';
import { useRemoteConfig } from '../remote-config/useRemoteConfig';
import { LOCALES, t } from '../translations/keys';
import { MenuScreen } from './MenuScreen';

const texts = LOCALES.menu.resources;

function useResources() {
  const { getValue } = useRemoteConfig();
  const registered = RoutesManager.getSupports().flatMap(({ appModule, configs: { resources } }) =>
    resources && (!resources.featureToggle || getValue(resources.featureToggle))
      ? resources.items.map((item) => ({
          title: translate(item.titleTranslationKey, { ns: appModule }),
          subTitle: translate(item.subtitleTranslationKey, { ns: appModule }),
          url: item.resourceUrl,
        }))
      : [],
  );
  return [
    { title: t(texts.exploreTitle), subTitle: t(texts.exploreSubTitle), url: links.explore },
    { title: t(texts.videoTitle), subTitle: t(texts.videoSubTitle), url: links.video },
    ...registered,
  ].sort((one, other) => one.title.localeCompare(other.title));
}

/** Articles and videos, by title. */
export function ResourcesScreen() {
  const { openInAppBrowser } = useInAppBrowser();
  const resources = useResources();
  return (
    <MenuScreen title={t(texts.title)} headerId="resources" listId="engine-resources-screen">
      {resources.map(({ title, subTitle, url }, index) => (
        <MenuListItem
          key={url}
          name={title}
          description={subTitle}
          suffix={<Icon name="launch" size={24} />}
          showDivider
          onPress={() => openInAppBrowser(url)}
          testId={`resources-${index}`}
        />
      ))}
    </MenuScreen>
  );
}
