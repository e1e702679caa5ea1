const baseId = 'oaa-recommended-portfolio-asset-allocations';

export const ASSET_ALLOCATIONS_ID = {
  TAB_CONTROL: `${baseId}-tab-control`,
  SECTION_TITLE: `${baseId}-section-title`,
  EQUITY_VALUE: `${baseId}-equity-value`,
  EQUITY_LABEL: `${baseId}-equity-label`,
  FIXED_INCOME_VALUE: `${baseId}-fixed-income-value`,
  FIXED_INCOME_LABEL: `${baseId}-fixed-income-label`,
  ALLOCATION_TOUCHABLE: `${baseId}-allocation-touchable`,
  ALLOCATION_TITLE: `${baseId}-allocation-title`,
  ALLOCATION_VALUE: `${baseId}-allocation-value`,
} as const;

export const ADDITIONAL_INFO_ID = { MENU_ITEM: `${baseId}-additional-info-menu-item` } as const;
