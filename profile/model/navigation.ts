import { typeRoutes } from '@tolvar/common-kit';
import type { RouteParams } from './routes';

export const { navigate, useModalScreen, useParams } = typeRoutes<RouteParams>();
