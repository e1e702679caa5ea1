/** Of the menus that list accounts or periods: about seven rows show at once. */
export const dropMenuScrollProps = { style: { maxHeight: 320 } };
