/** Headers by which the firm's services know the app, its version and this installation. */
export const CustomHeaders = {
  UserAgent: 'User-Agent',
  ClientVersion: 'X-Client-Version',
  InstallationUUID: 'X-Brimvel-DeviceID',
} as const;
