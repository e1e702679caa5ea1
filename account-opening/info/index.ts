export { InfoDrawer } from './InfoDrawer';
export { InfoLink } from './InfoLink';
export { LineChart } from './LineChart';
export { QuestionSubTitle } from './QuestionSubTitle';
