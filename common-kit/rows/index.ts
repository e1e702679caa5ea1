export { CHIP_GROUP_ID, ChipGroup, type ChipOption, DEFAULT_SIDE_OFFSET } from './ChipGroup';
export { dropMenuScrollProps } from './dropMenu';
export { INFO_ITEM_ID, InfoItem, type InfoItemProps } from './InfoItem';
