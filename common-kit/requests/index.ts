export { documentOf, maybe, money, pageOf, read } from './requests';
