import { Typography } from '@tolvar/design-system';
import type { ComponentProps } from 'react';
import { LOCALES, t } from '../../../locales/keys';
import { SocialSecurityNumber } from './SocialSecurityNumber';

type Props = ComponentProps<typeof SocialSecurityNumber> & { title?: string };

/** The number, under a title of its own. */
export const SSNBlock = ({
  title = t(LOCALES.taxResidency.bornInUS.ssnTitle),
  ...props
}: Props) => (
  <>
    <Typography variant="Cta1" role="heading" style={{ marginBottom: 16 }}>
      {title}
    </Typography>
    <SocialSecurityNumber {...props} />
  </>
);
