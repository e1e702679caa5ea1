import type { Palette } from './light';

export const green = {
  lvl1: '#0A210B',
  lvl2: '#144416',
  lvl3: '#227C20',
  lvl4: '#389B3C',
  lvl5: '#56BB5B',
  lvl6: '#7BCA7E',
  lvl7: '#8FD292',
};

export const blue = {
  lvl1: '#011A38',
  lvl2: '#03346F',
  lvl3: '#066ADE',
  lvl4: '#1E87FF',
  lvl5: '#449BFF',
  lvl6: '#6DB1FF',
  lvl7: '#84BDFF',
};

export const red = {
  lvl1: '#330E14',
  lvl2: '#671D28',
  lvl3: '#CE3A4F',
  lvl4: '#FF4B65',
  lvl5: '#FF697F',
  lvl6: '#FF8A9A',
  lvl7: '#FF9CAA',
};

export const yellow = {
  lvl1: '#2A2100',
  lvl2: '#624B00',
  lvl3: '#D2A200',
  lvl4: '#FFCB1A',
  lvl5: '#FFD548',
  lvl6: '#FFDF75',
  lvl7: '#FFE897',
};

export const grey = {
  lvl1: '#111317',
  lvl2: '#07090A',
  lvl3: '#262D33',
  lvl4: '#313A45',
  lvl5: '#6A7687',
  lvl6: '#8E97AD',
  lvl7: '#F2F2F8',
};

export const orange = {
  lvl1: '#361907',
  lvl2: '#6D330F',
  lvl3: '#DA671E',
  lvl4: '#FF8436',
  lvl5: '#FF9958',
  lvl6: '#FFAF7C',
  lvl7: '#FFBC91',
};

export const purple = {
  lvl1: '#27122D',
  lvl2: '#50245A',
  lvl3: '#A047B4',
  lvl4: '#C759E1',
  lvl5: '#D075E5',
  lvl6: '#DB93EB',
  lvl7: '#E1A4EF',
};

export const profit = { lvl1: '#143128', lvl2: '#47AD6A', lvl3: '#6BC895' };

export const loss = { lvl1: '#411722', lvl2: '#FE4D6D', lvl3: '#FA6286' };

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
