import { Box, LoadFailure } from '@tolvar/common-kit';
import type { LoadedLists } from '../forms/useLoadedLists';
import { LOCALES, t } from '../locales/keys';

/** Stands where the client could choose, if only the firm's lists had come. */
export const ListsFailure = ({ hasFailed, onTryAgain }: LoadedLists) =>
  hasFailed && (
    <Box my={16}>
      <LoadFailure parentId="profile-lists" text={t(LOCALES.listsFailed)} onTryAgain={onTryAgain} />
    </Box>
  );
