import { hideMaintenanceWarning } from '@tolvar/app';
import { useAppTheme } from '@tolvar/common-kit';
import { useAppDispatch } from '../store/hooks';
import { BannerComponent } from './BannerComponent';

/** What the firm has to say of its services today. It stays away once closed, until the firm is asked again. */
export function MaintenanceBanner({ maintenanceWarning }: { maintenanceWarning?: string }) {
  const dispatch = useAppDispatch();
  const { red } = useAppTheme().colors;
  return (
    <BannerComponent
      type="error"
      iconName="errorOutline"
      color={red.lvl5}
      message={maintenanceWarning}
      onClose={() => void dispatch(hideMaintenanceWarning())}
    />
  );
}
