export { documentOf, listOf, maybe, money, pageOf, read } from './requests';
