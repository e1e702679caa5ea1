/** By the device's clock. */
export const getCurrentYear = () => new Date().getFullYear();
export const getLastYear = () => getCurrentYear() - 1;
/** From 1 to 12. */
export const getCurrentMonth = () => new Date().getMonth() + 1;
