export type PageOptions = {
  /** Android lists the page beside the app. */
  showInRecents?: boolean;
};
