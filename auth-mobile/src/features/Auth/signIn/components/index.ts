export { ServerError } from '../errors/ServerError';
export { FormFooter } from './FormFooter';
export { Greeter } from './Greeter';
export { PasswordField } from './PasswordField';
export { UserIdField } from './UserIdField';
