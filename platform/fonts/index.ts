export { useFontFiles } from './fonts';
