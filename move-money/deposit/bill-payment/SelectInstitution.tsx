import {
  Box,
  getTestId,
  LoadFailure,
  SpinnerBox,
  TypographyBox,
  useAppTheme,
  useMount,
} from '@tolvar/common-kit';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { FinancialInstitution } from '../../api/replies';
import { DropDown } from '../../components/DropDown';
import { useMoveMoneyDispatch } from '../../hooks/useMoveMoneyDispatch';
import { LOCALES, t } from '../../locales/keys';
import {
  selectFinancialInstitutions,
  selectIsLoadingFinancialInstitutions,
} from '../../store/selectors';
import { fetchFinancialInstitutions } from '../../store/slice';
import { Section, type SectionProps } from './Section';

type SelectInstitutionProps = SectionProps & {
  value: FinancialInstitution | null;
  onChange: (institution: FinancialInstitution | null) => void;
};

function useSelectInstitution({
  value,
  onChange,
}: Pick<SelectInstitutionProps, 'value' | 'onChange'>) {
  const dispatch = useMoveMoneyDispatch();
  const institutions = useSelector(selectFinancialInstitutions) ?? [];
  const [hasFailed, setHasFailed] = useState(false);
  const load = async () => {
    setHasFailed(false);
    const outcome = await dispatch(fetchFinancialInstitutions());
    setHasFailed(fetchFinancialInstitutions.rejected.match(outcome));
  };
  useMount(() => void load());
  return {
    isLoading: useSelector(selectIsLoadingFinancialInstitutions),
    onTryAgain: hasFailed && !institutions.length ? () => void load() : undefined,
    options: institutions.map(({ id, name }, index) => ({
      value: index,
      label: `${id} - ${name}`,
    })),
    chosen: institutions.findIndex(({ id, name }) => id === value?.id && name === value?.name),
    onOptionPress: (option: { value: number }) => onChange(institutions[option.value] ?? null),
  };
}

/** The bank whose online banking the client uses. */
export function SelectInstitution({ globalStep, parentId, ...props }: SelectInstitutionProps) {
  const { grey } = useAppTheme().colors;
  const { isLoading, onTryAgain, options, chosen, onOptionPress } = useSelectInstitution(props);
  const testID = getTestId({ parentId, baseId: 'select-institution' });
  return (
    <Section
      globalStep={globalStep}
      title={t(LOCALES.billPayment.steps.selectInstitution.title)}
      testID={testID}
    >
      {isLoading && <SpinnerBox size="small" alignItems="center" />}
      {onTryAgain && <LoadFailure parentId={testID} onTryAgain={onTryAgain} />}
      {!isLoading && !onTryAgain && (
        <DropDown
          options={options}
          value={chosen}
          onOptionPress={onOptionPress}
          testID={`${testID}-field`}
        />
      )}
      <Box bg={grey.lvl2} borderRadius={8} p={16}>
        <TypographyBox variant="BodyS">
          {t(LOCALES.billPayment.steps.selectInstitution.helpText)}
        </TypographyBox>
      </Box>
    </Section>
  );
}
