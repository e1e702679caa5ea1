import { translate } from '@tolvar/common-kit/translation';
import { Typography } from '@tolvar/design-system';
import type { ComponentProps } from 'react';
import { LOCALES } from '../../../locales/keys';
import { SocialSecurityNumber } from './SocialSecurityNumber';

type Props = ComponentProps<typeof SocialSecurityNumber> & { title?: string };

/** The number, under a title of its own. */
export const SSNBlock = ({
  title = translate(LOCALES.taxResidency.bornInUS.ssnTitle),
  ...props
}: Props) => (
  <>
    <Typography variant="Cta1" role="heading" style={{ marginBottom: 16 }}>
      {title}
    </Typography>
    <SocialSecurityNumber {...props} />
  </>
);
