import { IS_IOS } from '@tolvar/platform/os';

export const getOS = () => (IS_IOS ? 'ios' : 'android');
