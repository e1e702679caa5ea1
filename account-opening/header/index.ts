export { OaaHeader, type OaaHeaderProps } from './OaaHeader';
