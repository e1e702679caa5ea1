import { space } from '@tolvar/common-kit';

export const headerTitleStyle = { textAlign: 'left', paddingLeft: space[24] } as const;
