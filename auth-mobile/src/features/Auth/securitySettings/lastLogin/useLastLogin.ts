import { useFocusEffect } from '@react-navigation/native';
import {
  callPhoneNumber,
  crashlyticsReport,
  getShortDate,
  momentET,
  useAppTheme,
  useFetch,
  useInAppBrowser,
} from '@tolvar/common-kit';
import { useCallback } from 'react';
import { AUTH_LINKS } from '../../legal/authLinks';
import { SETTINGS, t } from '../../locales/keys';
import { type ApiClient, getLastUserLogin } from '../data/usersApi';
import { useTimeFormat } from '../hooks/useTimeFormat';

const texts = SETTINGS.screens.lastLogin;

export function useLastLogin({ apiClient }: { apiClient: ApiClient }) {
  const { colors } = useAppTheme();
  const { getFormatTime } = useTimeFormat();
  const { promptInAppBrowser } = useInAppBrowser();
  const [{ data, isLoading, isInitialCallDone }, fetchLastLogin] = useFetch(getLastUserLogin);

  useFocusEffect(
    useCallback(() => {
      fetchLastLogin(apiClient, { excludeCurrentLogin: true });
    }, [apiClient, fetchLastLogin]),
  );

  const emphasise = (text: string) => ({
    text,
    props: { variant: 'Cta1', color: colors.text } as const,
  });

  const occurrence = momentET(data?.occurrence ?? '');
  const [date, time] = occurrence.isValid()
    ? [getShortDate(occurrence), getFormatTime(occurrence)]
    : ['', ''];

  const list = (
    [
      { key: 'browser', value: data?.browserName },
      { key: 'application', value: data?.applicationName },
      { key: 'os', value: data?.operatingSystemFamily },
      { key: 'location', value: data?.country },
    ] as const
  ).flatMap(({ key, value }) => (value ? { key, value, highlightConfig: emphasise(value) } : []));

  return {
    colors,
    lastLoginData: date && time ? t(texts.content, { date, time }) : '--',
    lastLoginHighlightConfig: [emphasise(date), emphasise(time)],
    list,
    securityTipHighlightConfig: emphasise(t(texts.securityTip)),
    hasLocation: !!data?.country,
    isLoading: isLoading || !isInitialCallDone,
    onChangePassword: () => promptInAppBrowser(AUTH_LINKS.changePasswordUrl),
    onCallPhoneNumber: () => {
      callPhoneNumber(AUTH_LINKS.supportPhoneNumber).catch((error) =>
        crashlyticsReport(error, '[LastLogin]'),
      );
    },
  };
}
