import {
  type AccountOption,
  allAccountOption,
  localeApplicationTypePath,
  productType,
} from '@tolvar/common-kit/accounts';
import { useOpenNewAccount } from '../../accounts/open/useOpenNewAccount';
import { selectAccountOptions } from '../../accounts/store/selectors';
import { fetchAccounts, setSelectedAccount } from '../../accounts/store/slice';
import { LOCALES } from '../../locales/keys';
import { useIATranslation } from '../../locales/useIATranslation';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { getProductName, nameOf } from './names';

const { ALL, SORV } = productType;

/** Names the application, and carries out what the client does with it. */
export function usePendingApplication({ account }: { account: AccountOption }) {
  const { t } = useIATranslation();
  const dispatch = useAppDispatch();
  const { handleOpenAccount } = useOpenNewAccount();
  const { key: pendingApplicationUuid, applicationType, productType: product } = account;
  return {
    accountTypeText: applicationType
      ? nameOf(t, localeApplicationTypePath, applicationType)
      : t(LOCALES.common.genericAccount),
    productTypeText: product === ALL ? '' : getProductName(t, product || SORV),
    hasOneAccountOption: useAppSelector(selectAccountOptions).length === 1,
    onResumeAccountApplication: () => handleOpenAccount({ pendingApplicationUuid }),
    async onDiscardAccountApplication() {
      await dispatch(fetchAccounts({ t }));
      dispatch(setSelectedAccount(allAccountOption.key));
    },
  };
}
