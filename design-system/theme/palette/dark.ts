import { tokens } from '../tokens';
import type { Palette } from './light';

export const green = {
  lvl1: tokens.green120,
  lvl2: tokens.green110,
  lvl3: tokens.green80,
  lvl4: tokens.green70,
  lvl5: tokens.green60,
  lvl6: tokens.green40,
  lvl7: tokens.green30,
};

export const blue = {
  lvl1: tokens.blue130,
  lvl2: tokens.blue120,
  lvl3: '#066ADE',
  lvl4: tokens.blue60,
  lvl5: tokens.blue50,
  lvl6: tokens.blue40,
  lvl7: tokens.blue30,
};

export const red = {
  lvl1: tokens.red140,
  lvl2: tokens.red130,
  lvl3: tokens.red90,
  lvl4: tokens.red60,
  lvl5: tokens.red50,
  lvl6: tokens.red40,
  lvl7: tokens.red30,
};

export const yellow = {
  lvl1: tokens.yellow140,
  lvl2: tokens.yellow130,
  lvl3: tokens.yellow80,
  lvl4: tokens.yellow60,
  lvl5: tokens.yellow50,
  lvl6: tokens.yellow40,
  lvl7: tokens.yellow20,
};

export const grey = {
  lvl1: tokens.gray100,
  lvl2: tokens.gray110,
  lvl3: tokens.gray90,
  lvl4: tokens.gray80,
  lvl5: tokens.gray60,
  lvl6: tokens.gray40,
  lvl7: tokens.gray20,
};

export const orange = {
  lvl1: tokens.orange140,
  lvl2: tokens.orange130,
  lvl3: tokens.orange100,
  lvl4: tokens.orange70,
  lvl5: tokens.orange50,
  lvl6: tokens.orange40,
  lvl7: tokens.orange30,
};

export const purple = {
  lvl1: tokens.purple140,
  lvl2: tokens.purple130,
  lvl3: tokens.purple80,
  lvl4: tokens.purple60,
  lvl5: tokens.purple50,
  lvl6: tokens.purple40,
  lvl7: tokens.purple30,
};

export const profit = { lvl1: tokens.jade60, lvl2: tokens.jade30, lvl3: tokens.jade20 };

export const loss = { lvl1: tokens.pink60, lvl2: tokens.pink30, lvl3: tokens.pink20 };

export const misc = { lvl1: '#000000', lvl2: '#FFFFFF', lvl3: '#FE4894' };

export const beige = { lvl1: '#F4EAE6', lvl2: '#FAF6F5' };

export const darkColors: Palette = {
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
  transparent: '#00000000',
};
