import { DatePickerModal } from '@tolvar/common-kit/date-picker';
import { LOCALES } from '../locales/keys';
import { useIATranslation } from '../locales/useIATranslation';

export function SelectDate() {
  const { t } = useIATranslation();
  return <DatePickerModal title={t(LOCALES.common.selectDate)} />;
}
