import { announcements } from './announcements';
import { banners } from './banners';
import { common } from './common';
import { drawer } from './drawer';
import { education } from './education';
import { engine } from './engine';
import { investmentProducts } from './investmentProducts';
import { modals } from './modals';
import { orderEntry } from './orderEntry';
import { positions } from './positions';
import { quote } from './quote';
import { screens } from './screens';
import { seekingAlpha } from './seekingAlpha';
import { tipRanks } from './tipRanks';

export const en = {
  announcements,
  banners,
  common,
  drawer,
  education,
  engine,
  investmentProducts,
  modals,
  orderEntry,
  positions,
  quote,
  screens,
  seekingAlpha,
  tipRanks,
};
