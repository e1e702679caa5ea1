export { formatMoney, type MoneyOptions } from './formatMoney';
export { formatNumber } from './formatNumber';
export {
  capitalize,
  convertHexToRGBA,
  escapeHtml,
  formatCardNumber,
  formatPhoneNumber,
  getEntriesArray,
  getFormatedPhoneNumber,
  isRecord,
  isUiElement,
  removeElement,
  toAmount,
  toPercent,
} from './values';
