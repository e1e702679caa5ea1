import { onFirstUse } from '@tolvar/common-kit';
import type { ComponentType } from 'react';
import type { OaaPortfolioQuestionnaireRoute, PQModalRoute } from '../../model';

type Route = OaaPortfolioQuestionnaireRoute | (typeof PQModalRoute)[keyof typeof PQModalRoute];

/** The code of a screen comes when the client first gets there. */
const toScreen = (name: Route, load: () => Promise<ComponentType>) => ({
  name,
  component: onFirstUse(load),
});

export const screens: ReturnType<typeof toScreen>[] = [];

export const modals: ReturnType<typeof toScreen>[] = [];
