import { typeRoutes } from '@tolvar/common-kit/navigation';
import type { RouteParams } from './routes';

export const { navigate, useModalScreen, useParams } = typeRoutes<RouteParams>();
