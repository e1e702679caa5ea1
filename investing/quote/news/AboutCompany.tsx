export type AboutCompanyProps = { symbol?: string; parentId?: string };

export const AboutCompany = (_: AboutCompanyProps) => null;
