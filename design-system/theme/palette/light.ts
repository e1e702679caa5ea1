// Older screens keep these colours whatever theme is active, so nothing here refers to the tokens.
export const green = {
  lvl1: '#EBF7EB',
  lvl2: '#ADDEAF',
  lvl3: '#5DBE62',
  lvl4: '#389B3C',
  lvl5: '#227C20',
  lvl6: '#217024',
  lvl7: '#1C5F1F',
};

export const blue = {
  lvl1: '#E2F0FF',
  lvl2: '#8BC1FF',
  lvl3: '#1682FF',
  lvl4: '#0066DB',
  lvl5: '#0055B6',
  lvl6: '#00428F',
  lvl7: '#003878',
};

export const red = {
  lvl1: '#FEE9EC',
  lvl2: '#F9A5B2',
  lvl3: '#F54C64',
  lvl4: '#D33E54',
  lvl5: '#C91A33',
  lvl6: '#9D1328',
  lvl7: '#851021',
};

export const yellow = {
  lvl1: '#FEF8E2',
  lvl2: '#FCE287',
  lvl3: '#FBC610',
  lvl4: '#CEA000',
  lvl5: '#AB8400',
  lvl6: '#866800',
  lvl7: '#715800',
};

export const grey = {
  lvl1: '#FFFFFF',
  lvl2: '#F8F8FA',
  lvl3: '#F2F2F8',
  lvl4: '#CED6E2',
  lvl5: '#78899F',
  lvl6: '#5E6D83',
  lvl7: '#262D33',
};

export const orange = {
  lvl1: '#FFF2E9',
  lvl2: '#FFC9A8',
  lvl3: '#FF9451',
  lvl4: '#ED7D37',
  lvl5: '#E5600E',
  lvl6: '#B34B0B',
  lvl7: '#974009',
};

export const purple = {
  lvl1: '#F7EBF8',
  lvl2: '#DAADE4',
  lvl3: '#B459C9',
  lvl4: '#9545A8',
  lvl5: '#86279D',
  lvl6: '#691F7A',
  lvl7: '#591A67',
};

export const profit = { lvl1: '#087346', lvl2: '#159A62', lvl3: '#E4F5EF' };

export const loss = { lvl1: '#B41005', lvl2: '#E94B41', lvl3: '#FFECE8' };

export const misc = { lvl1: '#000000', lvl2: '#FFFFFF', lvl3: '#E22C79' };

export const beige = { lvl1: '#F4EAE6', lvl2: '#FAF6F5' };

export const lightColors = {
  green,
  blue,
  red,
  yellow,
  grey,
  orange,
  purple,
  profit,
  loss,
  misc,
  beige,
  transparent: '#ffffff00',
};

export type Palette = typeof lightColors;
