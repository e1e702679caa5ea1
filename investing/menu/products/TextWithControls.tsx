import {
  Box,
  callPhoneNumber,
  getTestId,
  HighlightText,
  TypographyBox,
  type TypographyBoxProps,
  useAppTheme,
  useInAppBrowser,
} from '@tolvar/common-kit';
import { Button } from '@tolvar/design-system';
import { LOCALES, t } from '../../locales/keys';
import { INVESTING_LINKS } from '../../model/links';
import type { Controls } from './productData';

const baseId = 'text-with-controls';

export function TextWithControls({
  text,
  link,
  phone,
  button,
  parentId,
}: Controls & { parentId: string }) {
  const { promptInAppBrowser } = useInAppBrowser();
  const idOf = (id: string) => getTestId({ parentId, baseId, id });
  return (
    <>
      {typeof text === 'string'
        ? !!text && (
            <TextWithLink
              text={text}
              parentId={idOf('learn-more')}
              link={
                link && {
                  title: link.label || t(LOCALES.common.learnMore),
                  url: link.url || INVESTING_LINKS.brimvelHome,
                  onPress: link.onPress,
                }
              }
            />
          )
        : text}
      {phone && (
        <>
          <HighlightText
            variant="BodyS"
            testID={idOf('phone-call')}
            highlightConfig={{
              text: phone.label,
              props: { onPress: () => callPhoneNumber(phone.number), role: 'link' },
            }}
          >
            {t(LOCALES.common.call, { phone: phone.label })}
          </HighlightText>
          <TypographyBox variant="BodyS" testID={idOf('open-hours')}>
            {phone.openHours}
          </TypographyBox>
        </>
      )}
      {button && (
        <Box mt={12} alignItems="flex-start">
          <Button
            title={button.label}
            size="small"
            variant="Secondary"
            widthSize="padding"
            onPress={() => void promptInAppBrowser(button.url || INVESTING_LINKS.brimvelHome, true)}
            testID={idOf(button.label)}
          />
        </Box>
      )}
    </>
  );
}

type TextWithLinkProps = {
  text: string;
  link?: { title: string; url: string; onPress?: () => void };
  variant?: TypographyBoxProps['variant'];
  parentId: string;
};

export function TextWithLink({ text, link, variant = 'BodyS', parentId }: TextWithLinkProps) {
  const { green } = useAppTheme().colors;
  const { openInAppBrowser } = useInAppBrowser();
  const idOf = (id: string) => getTestId({ parentId, baseId: 'text-with-link', id });
  return (
    <>
      <TypographyBox variant={variant} testID={idOf('text')}>
        {text}
      </TypographyBox>
      {link && (
        <TypographyBox
          variant={variant}
          color={green.lvl5}
          mt={8}
          role="link"
          onPress={link.onPress ?? (() => openInAppBrowser(link.url))}
          testID={idOf('link-text')}
        >
          {link.title}
        </TypographyBox>
      )}
    </>
  );
}
