import { DatePickerModal } from '@tolvar/common-kit/date-picker';
import { LOCALES, t } from '../locales/keys';

export function SelectDate() {
  return <DatePickerModal title={t(LOCALES.common.selectDate)} />;
}
