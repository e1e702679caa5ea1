export const engine = { bottomTabLabel: 'Investing' };
