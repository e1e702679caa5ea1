export const listenToControlKeys = () => () => {};
