import { typeRoutes } from '@tolvar/common-kit';
import type { RouteParams } from './routes';

export const { navigate, useParams } = typeRoutes<RouteParams>();
