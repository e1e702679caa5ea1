export {
  RadioButtonGroup,
  type RadioButtonGroupProps,
  type RadioOption,
  type RadioOptionMeta,
} from './RadioButtonGroup';
export { SafeArea } from './SafeArea';
export { ScrollView } from './ScrollView';
export { useActionSheet } from './useActionSheet';
